import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Empty} from '@/shared/ui/Empty';
import {Screen} from '@/shared/ui/Screen';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';

/** The photo with which an agent has started a day. */
export function AttendanceSelfie({route: {params}}: ScreenProps<'AttendanceSelfie'>) {
  const {height} = useWindowDimensions();
  const {data, meta} = params.attendanceRecord;
  return (
    <Screen ground="card">
      <View style={[styles.frame, {height: height * 0.4}]}>
        {data?.encryptedSelfie ? (
          <Image
            accessibilityLabel="Selfie"
            source={{uri: `data:image/png;base64,${data.encryptedSelfie}`}}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Empty text={meta?.description} />
        )}
      </View>
      <Detail label="Location" value={data?.address} />
      <Detail label="Date and Time" value={data?.displayDate} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: {borderRadius: RADIUS.card, overflow: 'hidden', backgroundColor: COLORS.color_F4F5FF},
});
