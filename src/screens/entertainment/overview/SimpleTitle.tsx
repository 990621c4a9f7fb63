import { SectionHeading } from '@/components/base/Section';

/** Names a section. */
export const SimpleTitle = ({ name, hide }: { name: string; hide?: boolean }) =>
  hide ? null : <SectionHeading style={{ marginTop: 20 }}>{name}</SectionHeading>;
