import { Picture } from '@/components/base/pictures/Picture';

interface Props {
  address: string;
  size: number;
}

/** A round picture of the customer, and a silhouette for as long as there is none. */
export const Avatar = ({ address, size }: Props) => (
  <Picture
    address={address}
    glyph="fa:user"
    glyphSize={size * 0.55}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
