/*
 * Shows the message about a retailer's last visit in a banner, green with a success icon if they
 * were visited this month, otherwise red with an alert.
 */
import {StyleSheet} from 'react-native';
import {Banner} from '@/shared/ui/Banner';
import {scaled} from '@/shared/ui/scaling';
import {Picture} from '@/trovik/assets/pictures';
import type {LastVisitDetail} from '@/trovik/common/outlet/retailers';
import {COLORS} from '@/trovik/core/look/colors';
import {successIcon} from '@/trovik/core/look/icons';

const ICON = scaled(20);

export function LastVisitBanner({lastVisitDetail}: {lastVisitDetail?: LastVisitDetail}) {
  // Only a real `true` counts as visited. A missing detail, a missing flag or the text 'true'
  // gives the alert.
  const isVisited = lastVisitDetail?.isVisitedThisMonth === true;
  return (
    <Banner
      icon={
        isVisited ? successIcon(COLORS.color_18AF50, ICON, ICON * 1.3) : <Picture name="alert" size={ICON} />
      }
      size={14}
      style={isVisited ? styles.visited : styles.due}
    >
      {lastVisitDetail?.message}
    </Banner>
  );
}

const styles = StyleSheet.create({
  visited: {backgroundColor: COLORS.color_D1EFDC80, borderColor: COLORS.color_A3DFB9},
  due: {backgroundColor: COLORS.color_FFCECE80, borderColor: COLORS.color_FFAAAA},
});
