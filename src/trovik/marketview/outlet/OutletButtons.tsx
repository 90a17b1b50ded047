import {openLink} from '@/device/links';
import {track} from '@/shared/track';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {directionsTo, showDirections} from '../locations';
import {identityOf} from '../outletTypes';
import type {MarketViewActor} from '../records';

export type OutletEvents = Record<'call' | 'directions', string>;

interface Props {
  outlet: MarketViewActor;
  outletType?: string;
  hasCall?: boolean;
  events?: OutletEvents;
}

/** Buttons that call an outlet and open its directions. Without a number or a position they open nothing. */
export function OutletButtons({outlet, outletType, hasCall = true, events}: Props) {
  const {name, number} = identityOf(outlet, outletType);

  function call() {
    if (events) track(events.call);
    if (number) void openLink(CommonConst.TELEPHONE_NUM_LABEL + number);
  }

  function openDirections() {
    if (events) track(events.directions);
    showDirections(outlet.location);
  }

  return (
    <Row gap={0}>
      {hasCall && (
        <IconButton label={`${CommonConst.CALL} ${name ?? ''}`.trim()} onPress={call}>
          <Picture name="call" size={22} color={COLORS.color_blue} />
        </IconButton>
      )}
      <IconButton label={directionsTo(name)} onPress={openDirections}>
        <Picture name="directions" size={22} color={COLORS.color_blue} />
      </IconButton>
    </Row>
  );
}
