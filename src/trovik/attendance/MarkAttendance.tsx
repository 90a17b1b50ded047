import {format} from 'date-fns/format';
import {useEffect, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {useSingleRun} from '../../shared/hooks/useSingleRun';
import {track} from '../../shared/track';
import {Button} from '../../shared/ui/Button';
import {Detail} from '../../shared/ui/Detail';
import {Screen} from '../../shared/ui/Screen';
import {RADIUS} from '../../shared/ui/tokens';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import type {ScreenProps} from '../core/navigation/routeTypes';
import {ImagePickerHandler} from '../core/phone/ImagePickerHandler';
import {dispatch} from '../core/state/store';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';
import {SuccessMessage} from '../core/widgets/SuccessMessage';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';
import {uploadAttendance} from './attendanceRequests';

/** The start of the agent's day: a photo taken on the spot, then sent with the place. */
export function MarkAttendance({route: {params}, navigation}: ScreenProps<'MarkAttendance'>) {
  const [address] = useState(params?.newAddress ?? '');
  const [photo, setPhoto] = useState<string>();
  /** When the user went on to the second step. */
  const [time, setTime] = useState<Date>();
  const [isStarted, setStarted] = useState(false);

  // A check-out may have left its own success to be told.
  useEffect(() => dispatch.displaySuccessMessage(false), []);

  const takePhoto = useSingleRun(async (event: string) => {
    track(event);
    const {path: taken} = await ImagePickerHandler();
    if (taken) setPhoto(taken);
  });

  const onProceed = () => {
    track(EventConst.Trovik_MarkAttendance_Proceed);
    setTime(new Date());
    track(EventConst.Trovik_StartMyDay_Selfie_Submit_Screen);
  };

  const onSubmitHandler = useSingleRun(async () => {
    track(EventConst.Trovik_MarkAttendance_onSubmitHandler);
    if (!photo || !(await uploadAttendance(photo, address))) return;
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
