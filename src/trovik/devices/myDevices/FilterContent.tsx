// The sheet of filters. Its ticks change nothing outside the sheet until "Filter Now" is pressed.
import {useState} from 'react';
import {track} from '@/shared/track';
import {Choice} from '@/shared/ui/Choice';
import {FieldError} from '@/shared/ui/FieldError';
import {Column, Row} from '@/shared/ui/layout';
import {Panel} from '@/shared/ui/Panel';
import {Heading} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {closeSheet} from '@/trovik/core/overlays/bottomSheet';
import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {useAppState} from '@/trovik/core/state/store';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Filters} from './deviceQuery';
import {tabEvents} from './tabEvents';

interface Props {
  tab: DevicesTab;
  selected: Filters;
  onFilter: (filters: Filters) => void;
}

export function FilterContent({tab, selected, onFilter}: Props) {
  const config = useAppState('fetchDeviceManagementConfigData');
  const skus = config?.deviceSkuList ?? [];
  const actions = config?.deviceActionLists ?? [];
  const [ticks, setTicks] = useState({
    types: selected.types.map(sku => sku.deviceType),
    actions: selected.actions,
  });
  const [error, setError] = useState<string>();

  const tick = (changes: Partial<typeof ticks>) => {
    track(tabEvents[tab].tick);
    setTicks({...ticks, ...changes});
    setError(undefined);
  };

  const cancel = () => {
    track(tabEvents[tab].cancel);
    closeSheet();
  };

  const filter = () => {
    track(tabEvents[tab].filter);
    if (ticks.types.length + ticks.actions.length === 0) return setError(CommonConst.SELECTED_TO_FILTER);
    closeSheet();
    onFilter({types: skus.filter(sku => ticks.types.includes(sku.deviceType)), actions: ticks.actions});
  };

  return (
    <Panel
      buttons={
        <>
          <FieldError text={error} />
          <DualButtonWrapper
            leftButton={{label: CommonConst.CANCEL_TEXT, color: COLORS.grey, onPress: cancel}}
            rightButton={{label: CommonConst.FILTER_NOW_TEXT, onPress: filter}}
          />
        </>
      }
    >
      <Row>
        <Picture name="filter" size={20} />
        <Heading size={18}>{CommonConst.FILTER_TEXT}</Heading>
      </Row>
      <Boxes
        title={CommonConst.ITEM_TYPE_TEXT}
        labels={skus.map(sku => sku.deviceType)}
        ticked={ticks.types}
        onChange={types => tick({types})}
      />
      {tab === CommonConst.RETURNED_DEVICES && (
        <Boxes
          title={CommonConst.ACTION_NAME}
          labels={actions}
          ticked={ticks.actions}
          onChange={ticked => tick({actions: ticked})}
        />
      )}
    </Panel>
  );
}

interface BoxesProps {
  title: string;
  labels: string[];
  ticked: string[];
  /** Called with the labels that are ticked now, in the order of the boxes. */
  onChange: (ticked: string[]) => void;
}

const Boxes = ({title, labels, ticked, onChange}: BoxesProps) => (
  <Column gap={0}>
    <Heading size={14}>{title}</Heading>
    {labels.map(label => (
      <Choice
        key={label}
        label={label}
        checked={ticked.includes(label)}
        onPress={() => onChange(labels.filter(other => ticked.includes(other) !== (other === label)))}
      />
    ))}
  </Column>
);
