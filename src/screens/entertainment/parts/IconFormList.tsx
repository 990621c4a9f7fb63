import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { loginTypeOf } from '@/config/streaming';
import { AnimatedTextBox } from '@/screens/entertainment/parts/AnimatedTextBox';
import { AppLine, AppRow } from '@/screens/entertainment/parts/AppRow';
import { IsOrderOut } from '@/screens/entertainment/parts/OrderReview';
import { checkLoginId } from '@/store/entertainment/orders.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch } from '@/store/store';
import type { CheckedApp } from '@/utils/products/streamingApps';

interface Props {
  subscriber: Subscriber;
  app: CheckedApp;
  /** The app's form was opened or closed, or a check has begun or ended. */
  onChange: (app: CheckedApp) => void;
  /** Tells of the login id. */
  description: string;
  /** Leaves out how the check went. */
  hidesVerdict?: boolean;
  /** Stands out under the others. */
  description3?: string;
}

/** An app of an order with the result of its check, and the form in which the customer tries another login id. */
export function IconFormList({ subscriber, app, onChange, description, hidesVerdict, description3 }: Props) {
  const dispatch = useAppDispatch();
  const isOrderOut = useContext(IsOrderOut);
  const [typed, setTyped] = useState('');
  const { label, keyboardType, inputMode } = loginTypeOf(app);
  const { ottName, ottUserIdVerified: isVerified } = app;

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const toggleForm = () => onChange({ ...app, hideForm: !app.hideForm });
  const verify = async () => {
    onChange({ ...app, loading: true });
    setTyped('');
    const checked = await dispatch(checkLoginId(subscriber, app, typed));
    // A customer who has left may be ordering something else by now.
    if (isShown.current) onChange(checked);
  };

  return (
    <AppRow imagePath={app.ottIconPath} title={ottName}>
      {app.hideForm || isOrderOut ? (
        <>
          <View style={styles.login}>
            <View style={styles.id}>
              <AppLine>{description}</AppLine>
            </View>
            {app.editableUserId && !isOrderOut && (
              <View style={styles.edit}>
                <TextLink align="right" aria-label={`EDIT ${ottName}`} onPress={toggleForm}>
                  EDIT
                </TextLink>
              </View>
            )}
          </View>
          {!hidesVerdict && (
            <AppLine color={isVerified ? 'grey' : 'red'}>{isVerified ? 'Verified' : 'Verify Failed'}</AppLine>
          )}
          <AppLine color="orange">{description3}</AppLine>
        </>
      ) : (
        <AnimatedTextBox
          label={label}
          placeholder={label}
          keyboardType={keyboardType}
          inputMode={inputMode}
          autoCapitalize="none"
          maxLength={90}
          value={typed}
          onChangeText={setTyped}
          onTextClickLabel="VERIFY"
          onTextClick={() => void verify()}
          onTextClickCancel={toggleForm}
          onTextLoading={app.loading}
        />
      )}
    </AppRow>
  );
}

const styles = StyleSheet.create({
  login: { flexDirection: 'row', alignItems: 'center' },
  id: { flex: 1 },
  // Its touch zone makes the line no higher.
  edit: { marginVertical: -8 },
});
