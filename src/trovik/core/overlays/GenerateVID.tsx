import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {openLink} from '../../../device/links';
import {settings} from '../../../settings';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';
import {dispatch} from '../state/store';
import {MyButtonPaper} from '../widgets/MyButtonPaper';
import {popupStyles} from '../widgets/popupStyles';

const steps = [
  "2. Enter your Aadhaar number, security code (captcha), and click on 'send OTP'. You will receive OTP on your UIDAI registered mobile number.",
  "3. After entering the OTP, you'll have the option to generate a new VID or retrieve the one you have already generated.",
  "4. On submitting, you'll receive the VID on your mobile number.",
];

const close = () => dispatch.showVIDPopup(false);

const openVidPage = () => {
  close();
  void openLink(settings.pages.vidGeneration);
};

/** Tells how to get a virtual ID in place of the Aadhaar number. */
export const GenerateVID = () => (
  <ModalFrame>
    <View style={popupStyles.tallBox}>
      <ScrollView>
        <Text style={[styles.text, styles.title]}>How to generate VID</Text>
        <Text style={styles.text}>1. Go to VID generator on the UIDAI homepage, under Aadhaar services</Text>
        <Text accessibilityRole="link" onPress={openVidPage} style={[styles.text, styles.link]}>
          Click here to generate VID
        </Text>
        {steps.map(step => (
          <Text key={step} style={[styles.text, styles.ruled]}>
            {step}
          </Text>
        ))}
      </ScrollView>
      <MyButtonPaper title="Ok" onPress={close} />
    </View>
  </ModalFrame>
);

const styles = StyleSheet.create({
  text: {fontSize: 14, lineHeight: 20, paddingVertical: 6, color: COLORS.black},
  title: {fontFamily: FONT_FAMILY.HeroNewBold},
  link: {paddingVertical: 12, color: COLORS.blue},
  ruled: {borderTopWidth: 1, borderColor: COLORS.color_D3D3D3},
});
