import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {linearGradiant} from '@/trovik/core/look/icons';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** Leads to the outlet's business figures. */
export function OutletSummaryCard({onPress}: {onPress: () => void}) {
  const [size, setSize] = useState({width: 0, height: 0});
  return (
    <Row gap={12} onLayout={({nativeEvent}) => setSize(nativeEvent.layout)} style={styles.card}>
      {size.width > 0 && linearGradiant(size)}
      <Column fill gap={0}>
        <Txt weight="bold">{CommonConst.OUTLET_BUSINESS_SUMMARY}</Txt>
        <Txt size={12} tone="muted">
          {CommonConst.OUTLET_BUSINESS_SUMMARY_SUB_TEXT}
        </Txt>
        <Touch onPress={onPress}>
          <Row gap={4}>
            <Txt weight="semiBold" tone="link">
              {CommonConst.VIEW_SUMMARY}
            </Txt>
            <Picture name="arrowRight" size={18} color={COLORS.color_075EE8} />
          </Row>
        </Touch>
      </Column>
      <Picture name="outletSummary" size={56} />
    </Row>
  );
}

const styles = StyleSheet.create({card: {padding: 12, paddingBottom: 0}});
