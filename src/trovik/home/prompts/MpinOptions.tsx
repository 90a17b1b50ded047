import {Pressable, StyleSheet, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture} from '../../assets/pictures';
import {CREATE_OR_FORGOT_MPIN, openPortalPage} from '../../common/portalPage';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {dispatch, useAppState} from '../../core/state/store';
import {GrabBar} from '../../core/widgets/GrabBar';
import {CommonConst as text} from '../../texts/CommonConst';

const options = [
  {page: 'forgetMpin', title: CREATE_OR_FORGOT_MPIN},
  {page: 'changeMpin', title: text.CHANGE_MPIN_LABEL},
] as const;

const close = () => dispatch.showMpinBottomSheet(false);

/** The sheet that leads to the mPIN pages of the retailer portal. */
export function MpinOptions() {
  if (!useAppState('fetchMpinBottomSheet')) return null;
  return (
    <ModalFrame place="flex-end" onBack={close}>
      {/* Everything but the two options closes the sheet; a screen reader has the grab bar for that. */}
      <Pressable accessible={false} onPress={close} style={styles.around}>
        <View style={styles.sheet}>
          <GrabBar onClose={close} />
          <Text accessibilityRole="header" style={styles.title}>
            {text.MANAGE_MPIN}
          </Text>
          <View style={styles.options}>
            {options.map(({page, title}) => (
              <Pressable
                key={page}
                accessibilityRole="button"
                onPress={() => {
                  openPortalPage(page, title);
                  close();
                }}
                style={({pressed}) => [styles.option, pressed && styles.touched]}
              >
                <Text style={styles.label}>{title}</Text>
                <Picture name="arrowRight" />
              </Pressable>
            ))}
          </View>
        </View>
      </Pressable>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  around: {flex: 1, justifyContent: 'flex-end'},
  sheet: {
    alignItems: 'center',
    paddingBottom: 32,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.color_F3F4F7,
  },
  title: {marginBottom: 20, fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 20, color: COLORS.black},
  options: {width: '90%', gap: 2, borderRadius: 12, overflow: 'hidden'},
  option: {
    minHeight: 56,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: COLORS.white,
  },
  touched: {opacity: 0.8},
  label: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 16, color: COLORS.black},
});
