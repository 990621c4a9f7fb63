import { type ComponentProps, useState } from 'react';
import { Back, IconButton, Refresh } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { SelectAccountTab } from '@/components/bills/SelectAccountTab';
import { Touchable } from '@/components/buttons/Touchable';
import { Caption, type HeaderLook, HeaderRow, headerButton } from '@/components/page/HeaderRow';
import { sharePdf } from '@/platform/files/sharePdf';
import { pressBack } from '@/routes/backKey';
import { useWayOut, type WayOut } from '@/routes/wayOut';

type IconProps = Omit<ComponentProps<typeof IconButton>, 'glyphSize' | 'disc'>;

const HeaderIcon = (props: IconProps) => <IconButton {...props} glyphSize={18} disc={headerButton} />;

/** Shares a picture of the screen. Nothing is said when that fails, or when the customer closes the sheet. */
function Share({ title }: { title: string }) {
  const [isSharing, setIsSharing] = useState(false);
  const share = async () => {
    setIsSharing(true);
    await sharePdf(title).catch(() => undefined);
    setIsSharing(false);
  };
  return <HeaderIcon label="Share" glyph="fa:share-alt" disabled={isSharing} onPress={share} />;
}

interface Props extends HeaderLook {
  caption?: string;
  /** Where the button at the left leads if that is not where the phone's back key does. */
  onPress?: () => void;
  hideIcon?: boolean;
  isBack?: boolean;
  isClose?: boolean;
  // The actions at the right: each shows when it is given.
  onEdit?: () => void;
  onDelete?: () => void;
  onHome?: () => void;
  /** A home button that does the same as the one at the left. */
  homeIcon?: boolean;
  onSearch?: () => void;
  /** Shares the screen as a PDF of this name. */
  onShare?: string | number;
  /** Shows the account of the e-bill in place of the caption, to choose another. */
  onSelectAccount?: boolean;
  pressDeleteAll?: () => void;
  onPressRefresh?: () => void;
}

/** The title row at the top of nearly every screen. */
export function Header({
  caption,
  onPress = pressBack,
  hideIcon,
  isClose = false,
  isBack = !isClose,
  onEdit,
  onDelete,
  onHome,
  homeIcon,
  onSearch,
  onShare,
  onSelectAccount,
  pressDeleteAll,
  onPressRefresh,
  ...look
}: Props) {
  const { ink, iconBackground, colors } = useTheme();
  const own = { discColor: iconBackground, onPress };

  return (
    <HeaderRow
      {...look}
      left={
        !hideIcon && (
          <>
            {isBack && <HeaderIcon label="Back" glyph="fa:arrow-left" {...own} />}
            {isClose && <HeaderIcon label="Close" glyph="fa:times" {...own} />}
          </>
        )
      }
      middle={onSelectAccount ? <SelectAccountTab /> : Boolean(caption) && <Caption>{caption}</Caption>}
    >
      {onEdit && (
        <Touchable
          onPress={onEdit}
          hitSlop={10}
          style={{
            height: 30,
            minWidth: 60,
            borderRadius: 15,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: colors.headerButtonBg,
          }}
        >
          <Text type={{ textSize: 'Description2' }} style={{ fontFamily: 'Lato-Bold', color: ink }}>
            EDIT
          </Text>
        </Touchable>
      )}
      {onDelete && <HeaderIcon label="Delete" glyph="fa:trash" onPress={onDelete} />}
      {onHome && <HeaderIcon label="Home" glyph="fa:home" onPress={onHome} />}
      {homeIcon && <HeaderIcon label="Home" glyph="fa:home" {...own} />}
      {onSearch && <HeaderIcon label="Search" glyph="fa:search" onPress={onSearch} />}
      {onShare !== undefined && <Share title={String(onShare)} />}
      {pressDeleteAll && <HeaderIcon label="Delete all" glyph="materialicons:delete-sweep" onPress={pressDeleteAll} />}
      {onPressRefresh && <Refresh onPressRefresh={onPressRefresh} />}
    </HeaderRow>
  );
}

interface StatusProps extends HeaderLook, Pick<WayOut, 'leave'> {
  caption: string;
  onPress?: () => void;
}

/** The title row of the pages that tell how an order went. */
export function StatusHeader({ caption, onPress = pressBack, leave, ...look }: StatusProps) {
  useWayOut({ leave });
  return <HeaderRow {...look} left={<Back onPress={onPress} />} middle={<Caption>{caption}</Caption>} />;
}
