import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {scaled} from '@/shared/ui/scaling';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** What the retailer may do for customers. The card is closed at first. */
export function UsecaseRightsCard({usecaseRightsData}: {usecaseRightsData: string[]}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Card gap={0} style={styles.card}>
      <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Row>
          <Txt size={14} weight="semiBold" fill>
            {CommonConst.USE_CASE_RIGHTS}
          </Txt>
          <Picture name="chevron" size={scaled(20)} style={!isOpen && styles.turned} />
        </Row>
      </Touch>
      {isOpen && (
        <Row wrap gap={scaled(8)} style={styles.chips}>
          {usecaseRightsData.map(right => (
            <Badge key={right} text={right} />
          ))}
        </Row>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {paddingVertical: 0},
  turned: {transform: [{rotate: '180deg'}]},
  chips: {paddingBottom: 12},
});
