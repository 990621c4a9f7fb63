import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountDown } from '@/components/base/CountDown';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { IconButton } from '@/components/base/pictures/icons';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { dense } from '@/platform/appMetrics';
import { navigate } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** What can stand at the right end of a text box. */
export interface TextBoxControls {
  /** Runs for "EDIT" and, while the box can be edited, for "SAVE". */
  textBoxEditSave?: () => void;
  /** "SAVE" can be pressed although the text is not valid. */
  saveButtonAlwaysEnabled?: boolean;
  /** The text that the info icon shows. */
  textBoxInfo?: string;
  /** The route where the value is edited. */
  redirectScreen?: PlainRoute;
  searchButton?: () => void;
  /** Runs for the link "Search". */
  refresh?: () => void;
  requestTac?: () => void;
  /** Greys "REQUEST TAC", which still takes presses. */
  disableRequestTac?: boolean;
  showVerifyTac?: boolean;
  verifyTac?: () => void;
  /** Greys "VERIFY TAC", which still takes presses. */
  disableVerifyTac?: boolean;
  showCountDownTimer?: boolean;
  onCountdownFinish?: () => void;
  /** A code is on its way: a spinner stands for the two texts. */
  isLoading?: boolean;
  verified?: boolean;
  imageOnRight?: GlyphName;
  libraryIcon?: GlyphName;
  iconAction?: () => void;
}

interface Box extends TextBoxControls {
  labelText?: string;
  editable: boolean;
  isValid: boolean;
  /** The box has the focus or holds a text. */
  isInUse: boolean;
}

interface ActionProps {
  label: string;
  /** The field that it is for: there may be several of them on a screen. */
  field?: string;
  size?: number;
  isBold?: boolean;
  isFaint?: boolean;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

function Action({ label, field = '', size = 12, isBold, isFaint, isLoading, disabled, onPress }: ActionProps) {
  const { ink, inks } = useTheme();
  const color = isFaint || disabled ? inks.grey : ink;
  return (
    <Touchable
      aria-label={`${label} ${field}`.trim()}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={{ paddingVertical: 8 }}
    >
      {isLoading ? (
        <Spinkit size={12} />
      ) : (
        <Text style={{ fontFamily: isBold ? 'Lato-Bold' : 'Lato-Regular', fontSize: size, color }}>{label}</Text>
      )}
    </Touchable>
  );
}

const explain = (messageBody: string) => dialogBoxList('TEXTBOX_INFO', null, { messageBody });

/** Each control with the condition under which it shows, from left to right. */
const controls: Record<string, (box: Box) => ReactNode> = {
  searchLink: ({ refresh, isInUse }) =>
    refresh && isInUse && <Action label="Search" size={dense(12, 14)} onPress={refresh} />,
  redirect: ({ redirectScreen, labelText }) =>
    redirectScreen && <Action isBold label="EDIT" field={labelText} onPress={() => navigate(redirectScreen)} />,
  editSave: ({ textBoxEditSave, saveButtonAlwaysEnabled, editable, isValid, labelText }) =>
    textBoxEditSave && (
      <Action
        isBold
        label={editable ? 'SAVE' : 'EDIT'}
        field={labelText}
        disabled={editable && !isValid && !saveButtonAlwaysEnabled}
        onPress={textBoxEditSave}
      />
    ),
  info: ({ textBoxInfo }) =>
    textBoxInfo && (
      <IconButton label="Info" glyph="fa:question-circle" glyphSize={18} onPress={() => explain(textBoxInfo)} />
    ),
  searchIcon: ({ searchButton }) =>
    searchButton && <IconButton label="Search" glyph="fa:search" glyphSize={dense(25, 30)} onPress={searchButton} />,
  countDown: ({ showCountDownTimer, onCountdownFinish }) =>
    showCountDownTimer && <CountDown seconds={120} onFinish={onCountdownFinish} />,
  requestTac: ({ requestTac, showCountDownTimer, verified, disableRequestTac = true, isLoading }) =>
    requestTac &&
    !showCountDownTimer &&
    !verified && <Action label="REQUEST TAC" isFaint={disableRequestTac} isLoading={isLoading} onPress={requestTac} />,
  verifyTac: ({ showVerifyTac, verifyTac, disableVerifyTac, isLoading }) =>
    showVerifyTac && <Action label="VERIFY TAC" isFaint={disableVerifyTac} isLoading={isLoading} onPress={verifyTac} />,
  verified: ({ verified }) =>
    verified && (
      <View role="img" aria-label="Verified">
        <GlyphDisc name="fa:check" size={18} color="white" fill="#3DBF3A" />
      </View>
    ),
  image: ({ imageOnRight }) => imageOnRight && <Glyph name={imageOnRight} size={30} />,
  library: ({ libraryIcon, iconAction }) =>
    libraryIcon && <IconButton label="More information" glyph={libraryIcon} glyphSize={20} onPress={iconAction} />,
};

export function SideControls(box: Box) {
  const shown = Object.entries(controls).map(([name, control]) => [name, control(box)] as const);
  if (!shown.some(([, control]) => control)) return null;
  return (
    <View style={styles.row}>
      {shown.map(([name, control]) => (
        <Fragment key={name}>{control}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
});
