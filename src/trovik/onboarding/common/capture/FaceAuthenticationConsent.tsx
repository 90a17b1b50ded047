import {ScrollView, StyleSheet, Text} from 'react-native';
import {Picture, type PictureName} from '../../../assets/pictures';
import {COLORS} from '../../../core/look/colors';
import {FONT_FAMILY} from '../../../core/look/fonts';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {CardContainer} from '../../../core/widgets/CardContainer';
import {MyButtonPaper} from '../../../core/widgets/MyButtonPaper';
import {CommonConst} from '../../../texts/CommonConst';

const hints: {texts: string[]; picture: PictureName}[] = [
  {
    texts: [CommonConst.FACE_AUTH_LIGHTING_LABEL, CommonConst.FACE_AUTH_LIGHTING_LABEL_HINDI],
    picture: 'evenLighting',
  },
  {
    texts: [CommonConst.FACE_AUTH_DISTANCE_LABEL, CommonConst.FACE_AUTH_DISTANCE_LABEL_HINDI],
    picture: 'properDistance',
  },
];

/** How to stand for a face capture. */
export const FaceAuthenticationConsent = ({navigation}: ScreenProps) => (
  <CardContainer>
    <ScrollView contentContainerStyle={styles.guide}>
      <Text style={styles.title}>{CommonConst.FACE_AUTH_GAUDANCE_LABEL}</Text>
      <Text style={styles.title}>{CommonConst.FACE_AUTH_GAUDANCE_LABEL_HINDI}</Text>
      {hints.map(({texts: [english, hindi], picture}) => [
        <Text key={english} style={styles.text}>
          {english}
        </Text>,
        <Text key={hindi} style={styles.text}>
          {hindi}
        </Text>,
        <Picture key={picture} name={picture} size={200} />,
      ])}
    </ScrollView>
    <MyButtonPaper title={CommonConst.LABEL_BUTTON_OK} onPress={() => navigation.goBack()} />
  </CardContainer>
);

const styles = StyleSheet.create({
  guide: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingBottom: 8},
  title: {
    fontFamily: FONT_FAMILY.HeroNewBold,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  text: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
});
