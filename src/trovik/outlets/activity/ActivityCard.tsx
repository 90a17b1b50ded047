/*
 * Draws one entry of the activity timeline: its name and time, its description and, for a market
 * visit, the outlet's number on a row of its own. Two helpers derive these texts from the record's
 * raw strings and cope with missing or unreadable parts.
 */
import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {readTime} from '@/shared/readTime';
import {twoDigits} from '@/shared/twoDigits';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {phoneOutlineIcon} from '@/trovik/core/look/icons';
import type {UserActivity} from './activityRequests';

/**
 * 13:05 gives '01:05 PM'. Hours up to 12 stay as they are, so five past midnight gives '00:05 AM'.
 * A date that can't be read has NaN as its hour and gives an empty text.
 */
function getTime(activityDate: string): string {
  const date = new Date(readTime(activityDate));
  const hour = date.getHours();
  if (Number.isNaN(hour)) return '';
  return `${twoDigits(hour > 12 ? hour - 12 : hour)}:${twoDigits(date.getMinutes())} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** The description of a visit ends with the outlet's number. */
function describe({activityCode, basicDescription}: UserActivity): {text: string; outletNumber?: string} {
  const text = basicDescription ?? '';
  const parts = text.split(',');
  // False without a comma and '' after a trailing one; both count as no number, so 'No number,' is
  // shown whole.
  const outletNumber = parts.length > 1 && parts[parts.length - 1].trim();
  // A visit keeps just the part before its first comma: 'Gupta Sweets, Karol Bagh, ' and a number
  // shows 'Gupta Sweets' and the number.
  return activityCode === 'MARKET_VISIT' && outletNumber ? {text: parts[0], outletNumber} : {text};
}

/**
 * memo spares a card a new render while it gets the same activity object.
 */
export const ActivityCard = memo(({activity}: {activity: UserActivity}) => {
  const {text, outletNumber} = describe(activity);
  return (
    <Card gap={4} style={styles.card}>
      <Row align="flex-start">
        <Txt weight="semiBold" fill>
          {activity.activityName}
        </Txt>
        <Note>{getTime(activity.activityDate)}</Note>
      </Row>
      <Note>{text}</Note>
      {!!outletNumber && (
        <Row>
          {phoneOutlineIcon(COLORS.color_696B6F, 12, 13)}
          <Note>{outletNumber}</Note>
        </Row>
      )}
    </Card>
  );
});

const Note = (props: TxtProps) => <Txt size={12} tone="muted" {...props} />;

const styles = StyleSheet.create({card: {marginLeft: 16, marginBottom: 8}});
