import {useRef, useState} from 'react';
import {Image, StyleSheet, useWindowDimensions} from 'react-native';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {dispatch} from '@/trovik/core/state/store';
import {SuccessMessage} from '@/trovik/core/widgets/SuccessMessage';
import {EventConst} from '@/trovik/texts/EventConst';
import {forgetCustomerId} from './customerIds';
import {endSignUpSession, type Registration, signUp} from './profilePhotoRequests';

/** The last step of the sign-up: an optional photo, and the registration. */
export function UploadProfilePicture() {
  const {height} = useWindowDimensions();
  const life = useLifetime();
  const [photo, setPhoto] = useState<string>();
  const isSignedUp = useRef(false);
  const registration = useRef<Registration>({});

  const uploadProfilePictureHandler = useSingleRun(async () => {
    track(EventConst.TrovikOnboarding_Pg6ProfilePicture);
    setPhoto((await ImagePickerHandler()).path);
  });

  const finish = useSingleRun((withPhoto?: string) =>
    underLoader(async () => {
      // If the sign-up has worked, only the end of the session is tried again.
      if (!isSignedUp.current) isSignedUp.current = await signUp(registration.current, life, withPhoto);
      if (!isSignedUp.current) return;
      // Also after an earlier registration that has worked although its answer was lost.
      void forgetCustomerId();
      if (await endSignUpSession(life)) dispatch.displaySuccessMessage(true);
    }),
  );

  const onProceedHandler = async () => {
    track(EventConst.TrovikOnboarding_Pg6ProfilePicture_Upload);
    if (!photo) {
      onErrorHandler({message2: 'Please upload your profile picture'});
      return;
    }
    await finish(photo);
  };

  const onSkipHandler = async () => {
    track(EventConst.TrovikOnboarding_Pg6ProfilePicture_Skip);
    await finish();
  };

  return (
    <>
      <Txt size={16} align="center">
        Upload profile photo{' '}
      </Txt>
      <Column align="center" justify="center" style={{minHeight: height * 0.25}}>
        {photo ? (
          <Image accessibilityLabel="Your photo" source={{uri: photo}} style={styles.photo} />
        ) : (
          <IconButton label="Take a photo" onPress={uploadProfilePictureHandler}>
            <Picture name="DefaultUserProfile" size={120} />
          </IconButton>
        )}
      </Column>
      <MyButtonPaper title="Finish" onPress={onProceedHandler} />
      <Button kind="text" title="Skip" onPress={onSkipHandler} />
      <SuccessMessage
        msg1="Registration Successful"
        callbackfn={() => {
          track(EventConst.TrovikOnboarding_Pg7SuccessScreen_SuccessScreen);
          openRoute('login');
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({photo: {width: 120, height: 120, borderRadius: 60}});
