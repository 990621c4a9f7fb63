import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, type TextInputProps, View } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { TextInput } from '@/components/forms/TextInput';
import { hasNativeDriver } from '@/platform/views/nativeDriver';

interface Props
  extends Pick<
    TextInputProps,
    'keyboardType' | 'inputMode' | 'autoCapitalize' | 'placeholder' | 'maxLength' | 'onChangeText'
  > {
  label: string;
  value: string;
  /** The action that is offered once something is typed; until then there is "CANCEL". */
  onTextClickLabel: string;
  onTextClick: () => void;
  onTextClickCancel: () => void;
  onTextLoading: boolean;
}

/** A text box with an action at its end, whose label floats up at the first letter. */
export function AnimatedTextBox({
  label,
  onTextClickLabel,
  onTextClick,
  onTextClickCancel,
  onTextLoading,
  ...input
}: Props) {
  const { iconColor } = useTheme();
  const isEmpty = input.value === '';
  const risen = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const moving = Animated.timing(risen, {
      toValue: isEmpty ? 0 : 1,
      duration: 200,
      useNativeDriver: hasNativeDriver,
    });
    moving.start();
    return () => moving.stop();
  }, [risen, isEmpty]);

  const between = (from: number, to: number) => risen.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View style={[styles.box, { borderBottomColor: iconColor, borderBottomWidth: isEmpty ? 2 : 1 }]}>
      <Animated.View
        aria-hidden
        style={[styles.label, { transform: [{ translateY: between(24, 0) }, { scale: between(1, 0.8) }] }]}
      >
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>{isEmpty ? '' : label}</Text>
      </Animated.View>
      <TextInput
        {...input}
        aria-label={label}
        autoFocus
        autoCorrect={false}
        editable={!onTextLoading}
        returnKeyType="done"
        style={styles.input}
      />
      {onTextLoading ? (
        <View style={styles.spinner}>
          <Spinkit size={20} />
        </View>
      ) : (
        <TextLink align="right" onPress={isEmpty ? onTextClickCancel : onTextClick}>
          {isEmpty ? 'CANCEL' : onTextClickLabel}
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 60, flexDirection: 'row', alignItems: 'flex-end' },
  label: { position: 'absolute', top: 6, left: 0, transformOrigin: 'left', pointerEvents: 'none' },
  input: { flex: 1, minWidth: 0, minHeight: 36, padding: 0, fontSize: 14 },
  spinner: { padding: 8 },
});
