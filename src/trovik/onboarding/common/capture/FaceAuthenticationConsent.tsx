import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';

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

/** The guide to a face capture: light and distance. */
export const FaceAuthenticationConsent = ({navigation}: ScreenProps) => (
  <Screen
    ground="card"
    footer={<MyButtonPaper title={CommonConst.LABEL_BUTTON_OK} onPress={() => navigation.goBack()} />}
  >
    <Column gap={4}>
      {[CommonConst.FACE_AUTH_GAUDANCE_LABEL, CommonConst.FACE_AUTH_GAUDANCE_LABEL_HINDI].map(title => (
        <Heading key={title} size={18} weight="bold" align="center">
          {title}
        </Heading>
      ))}
    </Column>
    {hints.map(({texts, picture}) => (
      <Column key={picture} gap={4} align="center">
        {texts.map(text => (
          <Txt key={text} align="center">
            {text}
          </Txt>
        ))}
        <Picture name={picture} size={200} />
      </Column>
    ))}
  </Screen>
);
