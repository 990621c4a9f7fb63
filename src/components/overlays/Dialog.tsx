import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { DialogBodyView } from '@/components/overlays/DialogBodyView';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { PopUp } from '@/components/overlays/PopUp';
import { useAppSelector } from '@/store/store';
import type { DialogOptions } from '@/store/ui/app';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';

function Mark({ type }: Pick<DialogOptions, 'type'>) {
  const { scheme, inks, colors } = useTheme();
  const isDark = scheme === 'dark';
  const marks: Partial<Record<DialogOptions['type'], [GlyphName, string]>> = {
    error: ['fa:times', isDark ? inks.red : '#E02020'],
    success: ['fa:check', isDark ? colors.activeStatusText : '#2B9A28'],
  };
  const [glyph, color] = marks[type] ?? ['fa:exclamation', isDark ? inks.personal : '#FF6600'];
  return <GlyphDisc name={glyph} size={48} color={color} fill={`${color}1f`} />;
}

function Body({ body }: Pick<DialogOptions, 'body'>) {
  if (typeof body === 'object') return <DialogBodyView {...body} />;
  return <Paragraph style={{ fontSize: 14 }}>{body || 'Something went wrong. Please try again.'}</Paragraph>;
}

/** The one dialog of the app. Only its own controls or an action close it. */
export function Dialog() {
  const dialog = useAppSelector((state) => state.app.dialog);
  const { isVisible, type, title, body, hasClose, buttonTitle, onButtonPress, isAutoDismissal } = dialog;
  if (!isVisible) return null;

  const press = () => {
    // Closed first, so that an action can open the next dialog.
    if (isAutoDismissal || !onButtonPress) closeDialogDispatch();
    onButtonPress?.();
  };
  return (
    <PopUp
      title={title}
      mark={<Mark type={type} />}
      onClose={hasClose ? closeDialogDispatch : undefined}
      buttons={<ButtonGradient onPress={press}>{buttonTitle || 'Okay'}</ButtonGradient>}
    >
      <Body body={body} />
    </PopUp>
  );
}
