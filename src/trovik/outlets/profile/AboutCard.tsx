/*
 * Draws the card with an outlet's name, status, number and address. The colours of the status
 * badge are derived from words within the status text, so differently worded statuses can share a
 * colour, while the text itself is shown as it came.
 */
import {View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {StatusBadge, type StatusColors, statusColors} from '@/trovik/common/outlet/StatusBadge';
import {COLORS} from '@/trovik/core/look/colors';
import {callIcon} from '@/trovik/core/look/icons';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  outletName?: string;
  outletStatus?: string;
  outletNumber?: string;
  outletAddress?: string;
}

/**
 * The first match wins, whatever the case of the letters. "Activation pending" begins with "a" but
 * lacks "active", so it goes on to pending. "Inactive" fails the first test because it begins with
 * "i", and ends as bad.
 */
function getStatusColorCode(outletStatus?: string | null): StatusColors {
  const status = (outletStatus ?? '').toLowerCase();
  // "inactive" contains "active" too.
  if ((status.startsWith('a') && status.includes('active')) || status.includes('completed'))
    return statusColors.good;
  if (status.includes('pending')) return statusColors.pending;
  if (status.includes('inactive')) return statusColors.bad;
  // Unknown texts such as "Closed" end here, and so does a missing status, which was turned into
  // ''.
  return statusColors.none;
}

const ICON = scaled(18);

export const AboutCard = ({outletName, outletStatus, outletNumber, outletAddress}: Props) => (
  <View>
    <SectionTitle>{CommonConst.ABOUT}</SectionTitle>
    <Card gap={scaled(8)}>
      <Row align="flex-start">
        <Txt size={14} weight="semiBold" fill>
          {outletName}
        </Txt>
        <StatusBadge status={outletStatus} colors={getStatusColorCode(outletStatus)} />
      </Row>
      <Row>
        {callIcon(COLORS.color_A0A2A4, ICON, ICON)}
        <Txt size={14}>{outletNumber}</Txt>
      </Row>
      <Row align="flex-start">
        <Picture name="location" size={ICON} color={COLORS.color_A0A2A4} />
        <Txt size={14} fill>
          {outletAddress}
        </Txt>
      </Row>
    </Card>
  </View>
);
