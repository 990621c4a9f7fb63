import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useTopInset } from '@/components/Container';
import { Back, IconButton, Refresh } from '@/components/icons';
import { SelectAccountTab } from '@/components/SelectAccountTab';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { goBack } from '@/navigation/routes';
import { sharePdf } from '@/platform/sharePdf';

interface Look {
  /** Casts a shadow on what follows, unless it is borderless. */
  isSolid?: boolean;
  isBorderless?: boolean;
}

interface RowProps extends Look {
  left: ReactNode;
  middle: ReactNode;
  actions?: ReactNode;
}

/** Both sides take the same width, so that the middle stays in the middle whatever they hold. */
function HeaderRow({ left, middle, actions, isSolid, isBorderless }: RowProps) {
  const { colors } = useTheme();
  const paddingTop = useTopInset();
  const side = { flexGrow: 1, flexBasis: 35, flexDirection: 'row', alignItems: 'center', gap: 10 } as const;
  return (
    <View
      style={{
        paddingTop,
        backgroundColor: colors.backgroundColor2,
        boxShadow: isSolid && !isBorderless ? '0 2px 6px rgba(0, 0, 0, 0.15)' : undefined,
        zIndex: 1,
      }}
    >
      <View style={{ height: 55, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, gap: 10 }}>
        <View style={side}>{left}</View>
        {middle}
        <View style={[side, { justifyContent: 'flex-end' }]}>{actions}</View>
      </View>
    </View>
  );
}

type IconProps = Omit<ComponentProps<typeof IconButton>, 'glyphSize' | 'disc'>;

const HeaderIcon = (props: IconProps) => <IconButton {...props} glyphSize={18} disc={35} />;

const Caption = ({ children }: { children?: string }) => (
  <Text
    role="heading"
    type={{ textSize: 'Header' }}
    isBold
    numberOfLines={1}
    style={{ flexShrink: 1, maxWidth: 250, textAlign: 'center' }}
  >
    {children}
  </Text>
);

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

interface Props extends Look {
  caption?: string;
  /** What the button at the left does. */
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
  onPress = goBack,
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
  const { accent, strong, iconBackground, colors } = useTheme();
  const own = { color: strong, discColor: iconBackground, onPress };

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
      middle={onSelectAccount ? <SelectAccountTab /> : <Caption>{caption}</Caption>}
      actions={
        <>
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
              <Text type={{ textSize: 'Description2' }} style={{ fontFamily: 'Lato-Bold', color: accent }}>
                EDIT
              </Text>
            </Touchable>
          )}
          {onDelete && <HeaderIcon label="Delete" glyph="fa:trash" onPress={onDelete} />}
          {onHome && <HeaderIcon label="Home" glyph="fa:home" onPress={onHome} />}
          {homeIcon && <HeaderIcon label="Home" glyph="fa:home" {...own} />}
          {onSearch && <HeaderIcon label="Search" glyph="fa:search" onPress={onSearch} />}
          {onShare !== undefined && <Share title={String(onShare)} />}
          {pressDeleteAll && (
            <HeaderIcon label="Delete all" glyph="materialicons:delete-sweep" onPress={pressDeleteAll} />
          )}
          {onPressRefresh && <Refresh onPressRefresh={onPressRefresh} />}
        </>
      }
    />
  );
}

interface StatusProps extends Look {
  caption: string;
  onPress?: () => void;
}

/** The title row of the pages that tell how an order went. */
export function StatusHeader({ caption, onPress = goBack, ...look }: StatusProps) {
  return <HeaderRow {...look} left={<Back onPress={onPress} />} middle={<Caption>{caption}</Caption>} />;
}
