import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {phoneOutlineIcon} from '../../core/look/icons';
import type {UserActivity} from './activityRequests';

const twoDigits = (value: number) => String(value).padStart(2, '0');

function getTime(activityDate: string): string {
  const date = new Date(activityDate);
  const hour = date.getHours();
  if (Number.isNaN(hour)) return '';
  return `${twoDigits(hour > 12 ? hour - 12 : hour)}:${twoDigits(date.getMinutes())} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** The description of a visit ends with the outlet's number. */
function describe({activityCode, basicDescription}: UserActivity): {text: string; outletNumber?: string} {
  const text = basicDescription ?? '';
  const parts = text.split(',');
  const outletNumber = parts.length > 1 && parts[parts.length - 1].trim();
  return activityCode === 'MARKET_VISIT' && outletNumber ? {text: parts[0], outletNumber} : {text};
}

export const ActivityCard = memo(({activity}: {activity: UserActivity}) => {
  const {text, outletNumber} = describe(activity);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name}>{activity.activityName}</Text>
        <Text style={styles.text}>{getTime(activity.activityDate)}</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
      {outletNumber && (
        <View style={styles.number}>
          {phoneOutlineIcon(COLORS.color_696B6F, 12, 13)}
          <Text style={styles.text}>{outletNumber}</Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginLeft: 24,
    marginBottom: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  head: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  name: {flex: 1, fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, lineHeight: 18, color: COLORS.color_696B6F},
  number: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
