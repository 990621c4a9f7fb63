import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { Text, type TextColor } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { AppLine, AppRow, type IconListProps } from '@/screens/entertainment/parts/AppRow';
import { BUTTON_WIDTH, SimpleButton } from '@/screens/entertainment/parts/SimpleButton';
import { useAppSelector } from '@/store/store';

interface LineProps {
  text?: string;
  onPress?: () => void;
  color?: TextColor;
  isBold?: boolean;
  isUnderlined?: boolean;
}

/** A plain line, unless it can be pressed. */
function Line({ text, onPress, color = 'orange', isBold, isUnderlined }: LineProps) {
  if (!text || !onPress) return <AppLine>{text}</AppLine>;
  return (
    <Touchable role="link" hitSlop={2} onPress={onPress} style={styles.link}>
      <Text isBold={isBold} type={{ textSize: 'Description2', textColor: color }} style={isUnderlined && styles.lined}>
        {text}
      </Text>
    </Touchable>
  );
}

export interface IconButtonListProps extends IconListProps {
  hide?: boolean;
  descriptionOnClick?: () => void;
  description2OnClick?: () => void;
  /** Shows only when it can be pressed. */
  description3?: string;
  description3OnClick?: () => void;
  labelButton?: string;
  onClickButton?: () => void;
  disabledButton?: boolean;
  /** For an app that can be chosen: its button is an outline until it is. */
  selected?: boolean;
  labelSecondButton?: string;
  onClickSecondButton?: () => void;
}

/** An app with its links and up to two buttons, which wait for whatever is being loaded about streaming apps. */
export function IconButtonList(props: IconButtonListProps) {
  const { imagePath, title, labelButton, labelSecondButton, description3OnClick } = props;
  const isLoading = useAppSelector((state) => state.tvApps.isLoading);
  // A narrow phone has no room for dates between an icon and a button.
  const hasButtonsBelow = useWindowDimensions().width < 360 && Boolean(props.description2);
  if (props.hide) return null;

  const place = hasButtonsBelow ? styles.below : styles.beside;
  const buttons = !(labelButton || labelSecondButton) ? undefined : isLoading ? (
    <View style={[place, styles.spinner]}>
      <Spinkit size={20} />
    </View>
  ) : (
    <View style={place}>
      {labelButton ? (
        <SimpleButton
          type={props.selected === false ? 'outline' : 'solid'}
          label={labelButton}
          subject={title}
          onClick={props.onClickButton}
          disabled={props.disabledButton}
        />
      ) : null}
      {labelSecondButton ? (
        <SimpleButton label={labelSecondButton} subject={title} onClick={props.onClickSecondButton} />
      ) : null}
    </View>
  );
  return (
    <AppRow imagePath={imagePath} title={title} end={hasButtonsBelow ? undefined : buttons}>
      <Line text={props.description} onPress={props.descriptionOnClick} isBold />
      <Line text={props.description2} onPress={props.description2OnClick} />
      {description3OnClick && (
        <Line text={props.description3} onPress={description3OnClick} color="blue" isUnderlined />
      )}
      {hasButtonsBelow && buttons}
    </AppRow>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  lined: { textDecorationLine: 'underline' },
  beside: { width: BUTTON_WIDTH, gap: 8, marginLeft: 8 },
  below: { flexDirection: 'row', gap: 8, minHeight: 36, marginTop: 4 },
  spinner: { alignItems: 'center' },
});
