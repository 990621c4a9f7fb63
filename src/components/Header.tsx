import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { GlyphName } from '@/components/Glyph';
import { IconButton, Refresh } from '@/components/icons';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { goBack } from '@/navigation/routes';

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

/**
 * Both sides take the same width, so that the middle stays in the middle whatever they hold. Keeps clear of the status
 * bar where no `Container` around it does.
 */
function HeaderRow({ left, middle, actions, isSolid, isBorderless }: RowProps) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const side = { flexGrow: 1, flexBasis: 35, flexDirection: 'row', alignItems: 'center', gap: 10 } as const;
  return (
    <View
      style={{
        paddingTop: top,
        backgroundColor: colors.backgroundColor2,
        boxShadow: isSolid && !isBorderless ? '1px 5px 3px rgba(0, 0, 0, 0.15)' : undefined,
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
  pressDeleteAll,
  onPressRefresh,
  ...look
}: Props) {
  const { accent, strong, iconBackground, colors } = useTheme();
  const disc = (label: string, glyph: GlyphName, action: () => void) => (
    <IconButton
      label={label}
      glyph={glyph}
      glyphSize={18}
      color={strong}
      disc={35}
      discColor={iconBackground}
      onPress={action}
    />
  );
  const orange = (label: string, glyph: GlyphName, action?: () => void) =>
    action && <IconButton label={label} glyph={glyph} glyphSize={18} disc={35} onPress={action} />;

  return (
    <HeaderRow
      {...look}
      left={
        !hideIcon && (
          <>
            {isBack && disc('Back', 'fa:arrow-left', onPress)}
            {isClose && disc('Close', 'fa:times', onPress)}
          </>
        )
      }
      middle={<Caption>{caption}</Caption>}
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
          {orange('Delete', 'fa:trash', onDelete)}
          {orange('Home', 'fa:home', onHome)}
          {homeIcon && disc('Home', 'fa:home', onPress)}
          {orange('Search', 'fa:search', onSearch)}
          {orange('Delete all', 'materialicons:delete-sweep', pressDeleteAll)}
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
  return (
    <HeaderRow
      {...look}
      left={<IconButton label="Back" glyph="fa:arrow-left" glyphSize={16} disc={30} onPress={onPress} />}
      middle={<Caption>{caption}</Caption>}
    />
  );
}
