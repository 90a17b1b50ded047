import {StyleSheet, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {LoadingRing} from '../../assets/animations';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {COLORS} from '../look/colors';

/** Covers the screen while a request runs; `status` says that the position is being fetched. */
export const Loader = ({status = false}: {status?: boolean}) => (
  <>
    {/* Takes a second tap that comes before the window is there. */}
    <View style={StyleSheet.absoluteFill} />
    <ModalFrame>
      <View style={styles.disc}>
        <LoadingRing size={48} color={COLORS.blue} />
      </View>
      {status && <Text style={styles.text}>{OnboardingConst.FETCHING_LOC}</Text>}
    </ModalFrame>
  </>
);

const styles = StyleSheet.create({
  disc: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  text: {marginTop: 16, paddingHorizontal: 16, fontSize: 12, textAlign: 'center', color: COLORS.white},
});
