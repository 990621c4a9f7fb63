import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { IconButton } from '@/components/base/pictures/icons';
import { useTheme } from '@/components/base/useTheme';
import { headerButton, headerHeight } from '@/components/page/HeaderRow';
import { useWayHome } from '@/components/page/useWayHome';
import { StepIndicatorConfigOstraHome } from '@/config/look/stepIndicators';
import { resetSelectedDevice } from '@/store/broadbandSignUp/choices';
import { resetSelectedCallPlan } from '@/store/broadbandSignUp/ostraHome.actions';
import { resetCheckCoverage } from '@/store/broadbandSignUp/places/address';
import { useAppDispatch, useAppSelector } from '@/store/store';

const steps = [0, 1, 2, 3];

/** How far the sign-up has come, and the way out of it. The first step is 0; at 4 all are finished. */
export function HeaderOstraHome({ currentPosition }: { currentPosition: number }) {
  const dispatch = useAppDispatch();
  const { colors, iconColor, iconBackground, inks } = useTheme();
  // Like the back key: who left now would never learn what became of the order.
  const isSending = useAppSelector((state) => state.ostraHome.order.isLoading);

  function leave() {
    dispatch(resetSelectedDevice());
    dispatch(resetSelectedCallPlan());
    dispatch(resetCheckCoverage());
  }
  const onHome = useWayHome({ question: 'LEAVE_PAGE', leave }, false);

  const label = `Step ${Math.min(currentPosition + 1, steps.length)} of ${steps.length}`;
  return (
    <View style={styles.bar}>
      <View accessible role="img" aria-label={label} style={styles.steps}>
        {steps.map((position) => {
          const isReached = position <= currentPosition;
          const stepStatus = position === currentPosition ? 'current' : isReached ? 'finished' : 'unfinished';
          const glyph = StepIndicatorConfigOstraHome({ position, stepStatus });
          const color = isReached ? iconColor : inks.lightGrey;
          return (
            <Fragment key={position}>
              {position > 0 && <View style={[styles.line, { backgroundColor: colors.horizontalLineColor }]} />}
              <View style={[styles.step, { borderColor: color }]}>
                {glyph && <Glyph name={glyph} size={17} color={color} />}
              </View>
            </Fragment>
          );
        })}
      </View>
      <View style={styles.home}>
        <IconButton
          label="Home"
          glyph="fa:home"
          glyphSize={18}
          disc={headerButton}
          discColor={iconBackground}
          disabled={isSending}
          onPress={onHome}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: headerHeight, paddingHorizontal: 15 },
  steps: { flex: 3, flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1 },
  step: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 17 },
  home: { flex: 1, alignItems: 'flex-end' },
});
