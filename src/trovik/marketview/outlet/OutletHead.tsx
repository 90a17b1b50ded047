import {StyleSheet, View} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {RemotePicture, RemotePictures} from '@/trovik/core/widgets/RemotePicture';
import {identityOf, isMerchant} from '../outletTypes';
import type {MarketViewActor} from '../records';
import {WithDot} from '../widgets/WithDot';

interface Props {
  outlet: MarketViewActor;
  outletType?: string;
  hasStars: boolean;
  /** The ref of the name. */
  ref?: TxtProps['ref'];
}

/** An outlet's picture, name and number. */
export function OutletHead({outlet, outletType, hasStars, ref}: Props) {
  const {name, number} = identityOf(outlet, outletType);
  return (
    <Row fill gap={0} style={styles.head}>
      {isMerchant(outletType) ? (
        <Column gap={4} align="center">
          <Picture name="DefaultUserDP" size={36} color="#E40000" />
          <RemotePictures addresses={outlet.colourCode} size={10} />
        </Column>
      ) : (
        <WithDot color={outlet.dotMarkerColor}>
          <RemotePicture address={outlet.outletImageIcon} size={32} />
        </WithDot>
      )}
      <View style={styles.texts}>
        <Txt ref={ref} weight="semiBold" numberOfLines={1}>
          {name}
        </Txt>
        <Row gap={4}>
          <Txt size={12} tone="muted" numberOfLines={1} style={styles.number}>
            {number}
          </Txt>
          {hasStars && <RemotePictures addresses={outlet.starCode} size={12} />}
        </Row>
      </View>
    </Row>
  );
}

/** Marks an outlet that is mapped to the agent, in its top left corner. */
export const MappedMark = ({outlet}: {outlet: MarketViewActor}) =>
  outlet.mappedMer != null && (
    <Picture name="traingleHalf" size={20} color={COLORS.green} label="Mapped" style={styles.corner} />
  );

const styles = StyleSheet.create({
  head: {minHeight: TARGET},
  texts: {flex: 1, paddingLeft: 12},
  number: {flexShrink: 1},
  corner: {position: 'absolute', top: 0, left: 0},
});
