import {format} from 'date-fns/format';
import {useRef, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {Button} from '@/shared/ui/Button';
import {Detail} from '@/shared/ui/Detail';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {findAddress} from '@/trovik/common/visit/addressHolder';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {dispatch} from '@/trovik/core/state/store';
import {SuccessMessage} from '@/trovik/core/widgets/SuccessMessage';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {uploadAttendance} from './attendanceRequests';

/** Finds the address where the user takes a photo; '' if there is none. */
async function findAddressOf(photo: Promise<unknown>): Promise<string> {
  let address = '';
  const lookUp = async () => {
    // With `aborted`, a failure isn't shown. "Submit" asks again, and shows it then.
    address = (await findAddress({aborted: true})) || address;
  };
  void lookUp();
  await photo;
  // Some phones give an app no position while the camera covers it.
  if (!address) await lookUp();
  return address;
}

/** Keeps the address that is sent with the photo. `known` is used until one is found where the photo is taken. */
function usePhotoAddress(known = '') {
  const [address, setAddress] = useState(known);
  const search = useRef(Promise.resolve(known));
  return {
    address,
    lookUp: (photo: Promise<unknown>) => {
      const both = Promise.all([findAddressOf(photo), search.current]);
      search.current = both.then(([found, before]) => found || before);
      void search.current.then(setAddress);
    },
    whenFound: () => search.current,
  };
}

/** Starts the agent's working day: the agent takes a photo, which is sent with the place. */
export function MarkAttendance({route: {params}, navigation}: ScreenProps<'MarkAttendance'>) {
  const life = useLifetime();
  const {address, lookUp, whenFound} = usePhotoAddress(params?.newAddress);
  const [photo, setPhoto] = useState<string>();
  /** When the user pressed "Proceed", which leads to the second step. */
  const [time, setTime] = useState<Date>();
  const [isStarted, setStarted] = useState(false);

  // The message of an earlier check-out may still be waiting. It must not appear here.
  useOnFirstShow(() => dispatch.displaySuccessMessage(false));

  const takePhoto = useSingleRun(async (event: string) => {
    track(event);
    const taking = ImagePickerHandler();
    lookUp(taking);
    const {path: taken} = await taking;
    if (taken) setPhoto(taken);
  });

  const onProceed = () => {
    track(EventConst.Trovik_MarkAttendance_Proceed);
    setTime(new Date());
    track(EventConst.Trovik_StartMyDay_Selfie_Submit_Screen);
  };

  const onSubmitHandler = useSingleRun(async () => {
    track(EventConst.Trovik_MarkAttendance_onSubmitHandler);
    if (!photo || !(await uploadAttendance(photo, whenFound()))) return;
    // If this screen has closed, an open visit would show the message as its own.
    if (life.aborted) return;
    setStarted(true);
    dispatch.displaySuccessMessage(true);
  });

  const buttons = time ? (
    <MyButtonPaper title="Submit" onPress={onSubmitHandler} />
  ) : photo ? (
    <>
      <MyButtonPaper title={CommonConst.Proceed} onPress={onProceed} />
      <Button
        kind="text"
        title="Retake"
        onPress={() => takePhoto(EventConst.Trovik_MarkAttendance_retakePictureHandler)}
      />
    </>
  ) : (
    <MyButtonPaper
      title={CommonConst.Capture}
      onPress={() => takePhoto(EventConst.Trovik_MarkAttendance_openCameraHandler)}
    />
  );

  return (
    <Screen ground="card" footer={buttons}>
      <View style={styles.frame}>
        {photo ? (
          <Image
            accessibilityLabel="Your photo"
            source={{uri: photo}}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Picture name="camera" size={56} />
        )}
      </View>
      {time && (
        <>
          <Detail label="Location" value={address} />
          <Detail label="Date and Time" value={format(time, 'dd-MM-yyyy HH:mm')} />
        </>
      )}
      {isStarted && (
        <SuccessMessage
          msg1="Your have started your day"
          msg2="Successfully"
          callbackfn={() => {
            track(EventConst.Trovik_MarkAttendance_SuccessScreen);
            navigation.goBack();
          }}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 160,
    borderRadius: RADIUS.card,
    overflow: 'hidden',
    backgroundColor: COLORS.black,
  },
});
