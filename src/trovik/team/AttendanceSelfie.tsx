import {Image, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import type {ScreenProps} from '../core/navigation/routeTypes';
import {CardContainer} from '../core/widgets/CardContainer';
import {Detail} from '../core/widgets/Detail';

/** The photo that an agent has started a day with. */
export function AttendanceSelfie({route: {params}}: ScreenProps<'AttendanceSelfie'>) {
  const {height} = useWindowDimensions();
  const {data, meta} = params.attendanceRecord;
  return (
    <CardContainer>
      <ScrollView>
        <View style={[styles.frame, {height: height * 0.4}]}>
          {data?.encryptedSelfie ? (
            <Image
              accessibilityLabel="Selfie"
              source={{uri: `data:image/png;base64,${data.encryptedSelfie}`}}
              resizeMode="contain"
              style={styles.photo}
            />
          ) : (
            <Text style={styles.description}>{meta?.description}</Text>
          )}
        </View>
        <Detail label="Location" value={data?.address} style={styles.detail} />
        <Detail label="Date and Time" value={data?.displayDate} style={styles.detail} />
      </ScrollView>
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  frame: {
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.color_F4F5FF,
  },
  photo: {width: '100%', height: '100%'},
  description: {
    padding: 16,
    fontFamily: FONT_FAMILY.HeroNewBold,
    fontSize: 16,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  detail: {marginTop: 12},
});
