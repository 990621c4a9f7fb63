import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { openAddress } from '@/platform/openAddress';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { navigate } from '@/routes/navigate';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

type Target =
  /** A page, for the phone's browser. */
  | { link: string }
  /** A page or a document, for the browser above the app. */
  | { page: string }
  /** A document, for the app. */
  | { path: string; category?: string };

export type LineProps = Target & { icon?: GlyphName; title: string };

function open(title: string, target: Target): void {
  if ('link' in target) {
    void openAddress(target.link);
    return;
  }
  if ('page' in target) {
    void inAppBrowserService.open(target.page);
    return;
  }
  if (target.category === 'MESH') {
    TealiumService.trackEvent('click_faq_tnc', { tealium_event: 'click_faq_tnc', screen_name: 'Mesh Wi-Fi' });
  }
  navigate('PdfView', { uri: target.path, cache: false, caption: title });
}

/** A row that opens a page or a document. */
export function Line({ icon, title, ...target }: LineProps) {
  const { colors, iconColor } = useTheme();
  return (
    <Touchable
      role="link"
      aria-label={title}
      onPress={() => open(title, target)}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingHorizontal: 20 }}
    >
      {icon && <Glyph name={icon} size={22} color={colors.color5} style={{ width: 26, textAlign: 'center' }} />}
      <Text type={{ textSize: 'Description' }} style={{ flex: 1, paddingVertical: 8 }}>
        {title}
      </Text>
      <Glyph name="fa:angle-right" size={24} color={iconColor} />
    </Touchable>
  );
}
