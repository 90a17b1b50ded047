import {StyleSheet, View} from 'react-native';
import {LoadingRing} from '@/shared/ui/LoadingRing';
import {Txt} from '@/shared/ui/Txt';
import {Window} from '@/shared/ui/Window';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {COLORS} from '../look/colors';

/** Covers the screen while a request runs. With `status`, it says that the position is being fetched. */
export const Loader = ({status = false}: {status?: boolean}) => (
  <>
    {/* Catches a second tap that comes before the window has opened. */}
    <View style={StyleSheet.absoluteFill} />
    <Window label="Please wait" style={styles.box}>
      <View style={styles.disc}>
        <LoadingRing size={48} color={COLORS.blue} />
      </View>
      {status && (
        <Txt size={12} tone="inverse" align="center">
          {OnboardingConst.FETCHING_LOC}
        </Txt>
      )}
    </Window>
  </>
);

const styles = StyleSheet.create({
  box: {alignItems: 'center', gap: 16, padding: 16},
  disc: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
});
