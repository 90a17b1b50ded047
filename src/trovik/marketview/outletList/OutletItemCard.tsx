import {StyleSheet, View} from 'react-native';
import {readFigure} from '@/shared/readFigure';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {Span, Txt} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {validateNullString} from '@/trovik/core/validators';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OutletButtons} from '../outlet/OutletButtons';
import {MappedMark, OutletHead} from '../outlet/OutletHead';
import {TaskChip} from '../outlet/TaskChip';
import {identityOf} from '../outletTypes';
import type {MarketViewActor} from '../records';

interface Props {
  item: MarketViewActor;
  actorType?: string;
  handleItem: (item: MarketViewActor) => void;
}

function distanceFigure(distance: MarketViewActor['distance']): string {
  const metres = readFigure(distance);
  if (!metres) return '';
  return metres < 1000 ? `${metres}m ` : `${(metres / 1000).toFixed(1)}km `;
}

export function OutletItemCard({item, actorType, handleItem}: Props) {
  const [first, second] = item.task ?? [];
  // For every type of outlet, the merchants' fields decide. A field that isn't sent counts as present.
  const hasCall = validateNullString(item.natlId) !== 'NA';
  const hasAddress = validateNullString(item.shopAddress) !== 'NA';
  return (
    <View>
      <Card gap={4} onPress={() => handleItem(item)} style={styles.card}>
        <MappedMark outlet={item} />
        <Row style={styles.head}>
          <OutletHead outlet={item} outletType={actorType} hasStars />
        </Row>
        {hasAddress && (
          <Txt size={12} tone="muted" numberOfLines={2}>
            {identityOf(item, actorType).address}
          </Txt>
        )}
        {/* If the tasks leave no room for the distance, it moves to a line of its own. */}
        <Row wrap style={styles.foot}>
          <Row gap={4} style={styles.tasks}>
            {first && <TaskChip {...first} lines={1} style={second && styles.first} />}
            {second && <TaskChip {...second} lines={1} isSecond />}
          </Row>
          <Txt size={12} tone="muted">
            <Span weight="bold" tone="text">
              {distanceFigure(item.distance)}
            </Span>
            {CommonConst.DISTANCE_SUBTEXT}
          </Txt>
        </Row>
      </Card>
      {/* Above the card, not inside it: a screen reader doesn't reach a button inside another one. */}
      <View style={styles.buttons}>
        <OutletButtons outlet={item} outletType={actorType} hasCall={hasCall} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {overflow: 'hidden', paddingTop: 8},
  first: {flexShrink: 0, maxWidth: '50%'},
  head: {paddingRight: 2 * TARGET - 8},
  foot: {rowGap: 4},
  tasks: {flexGrow: 1, maxWidth: '100%'},
  buttons: {position: 'absolute', top: 8, right: 4},
});
