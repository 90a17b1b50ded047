import {StyleSheet} from 'react-native';
import {FieldError} from '@/shared/ui/FieldError';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {CaptureButton} from './CaptureButton';
import type {FaceError} from './useIdentityCapture';

interface Props {
  faceAuthSuccess: boolean;
  error?: FaceError;
  onPress: () => void;
}

/** The authentication by face. The screen renders the other way, by fingerprint, below it. */
export const FaceAuthentication = ({faceAuthSuccess, error, onPress}: Props) => (
  <Column>
    <Heading align="center">{CommonConst.CHOOSE_AUTHENTICATION_LABEL}</Heading>
    <CaptureButton
      picture="face"
      label={CommonConst.FACE_AUTHENTICATION_LABEL}
      isDone={faceAuthSuccess}
      onPress={onPress}
    />
    <Row gap={0} justify="center" style={styles.caption}>
      <Txt align="center" style={styles.name}>
        {CommonConst.FACE_AUTHENTICATION_LABEL}
      </Txt>
      <IconButton
        label={CommonConst.FACE_AUTH_GAUDANCE_LABEL}
        onPress={() => openRoute('FaceAuthenticationConsent')}
      >
        <Picture name="information" size={20} />
      </IconButton>
    </Row>
    <FieldError text={!!error?.code && `Error code: ${error.code}`} align="center" />
    <FieldError text={error?.message} align="center" />
    <Row gap={12}>
      <Divider style={styles.line} />
      <Txt weight="bold">OR</Txt>
      <Divider style={styles.line} />
    </Row>
  </Column>
);

const styles = StyleSheet.create({
  // This padding is as wide as the information button on the other side, so that the text stands in the middle.
  caption: {paddingLeft: TARGET},
  name: {flexShrink: 1},
  line: {flex: 1},
});
