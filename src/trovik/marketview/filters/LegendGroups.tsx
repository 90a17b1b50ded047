import {Column, Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {useAnyFailed} from '@/trovik/core/phone/useRemotePicture';
import {RemotePicture} from '@/trovik/core/widgets/RemotePicture';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Legend, LegendGroup} from '../records';

const groups: [keyof Legend, heading: string][] = [
  ['Retailers', CommonConst.RETAILERS],
  ['Priority_village', CommonConst.PRIORIT_VILLAGE],
  ['Other_villages', CommonConst.OTHER_VILLAGE],
  ['Distributors', CommonConst.DISTRIBUTORS],
  ['Merchants', CommonConst.MERCHANTS],
];

const ICON = 20;

/** Explains the map's pictures. If one of them can't be loaded, all rows show the error picture. */
export function LegendGroups({legend = {}}: {legend?: Legend}) {
  const hasFailed = useAnyFailed(
    groups.flatMap(([key]) => Object.values(legend[key] ?? {}).map(entry => entry?.imageUrl)),
  );
  return groups.map(
    ([key, heading]) =>
      legend[key] && (
        <Column key={key}>
          <Heading size={14}>{heading}</Heading>
          <MarketViewInfoContent group={legend[key]} hasFailed={hasFailed} />
        </Column>
      ),
  );
}

const MarketViewInfoContent = ({group, hasFailed}: {group: LegendGroup; hasFailed: boolean}) =>
  Object.entries(group).map(([key, entry]) => (
    <Row key={key} gap={12}>
      {hasFailed ? (
        <Picture name="Error" size={ICON} label="No picture" />
      ) : (
        <RemotePicture address={entry?.imageUrl} size={ICON} />
      )}
      <Txt fill>{entry?.description}</Txt>
    </Row>
  ));
