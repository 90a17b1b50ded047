import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {CloseButton} from '@/shared/ui/CloseButton';
import {Column} from '@/shared/ui/layout';
import {Panel} from '@/shared/ui/Panel';
import {Heading, Txt} from '@/shared/ui/Txt';
import {GUTTER, TARGET} from '@/shared/ui/tokens';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {CancelAndApply} from '../filters/CancelAndApply';
import {RadioGroup, toOptions, toRadiusOptions} from '../filters/RadioGroup';
import type {MapChoice, MapOptions} from './mapState';

interface Props {
  options: MapOptions;
  defaults: MapChoice & {radius?: number};
  /** Called at once: the radius is kept even if the popup is cancelled. */
  onRadius: (radius: number) => void;
  onApply: (choice: MapChoice) => void;
  onCancel: () => void;
}

const isNothing = ({outletType, villageKey}: MapChoice) =>
  outletType === CommonConst.NONE && villageKey === CommonConst.NONE;

/** Asks what the map is to show. The store holds this element, so it keeps its choices itself until APPLY. */
export function FirstPopup({options, defaults, onRadius, onApply, onCancel}: Props) {
  const [choice, setChoice] = useState<MapChoice>(defaults);
  const [radius, setRadius] = useState(defaults.radius);
  const [hasError, setError] = useState(false);

  function choose(changes: MapChoice) {
    setChoice({...choice, ...changes});
    setError(isNothing({...choice, ...changes}));
  }

  function apply() {
    track(EventConst.CLICK_MARKETVIEW_OUTFILTER_APPLY_BUTTON);
    if (isNothing(choice)) setError(true);
    else onApply(choice);
  }

  const buttons = (
    <>
      {hasError && (
        <Column live>
          <Txt tone="error" size={12}>
            {CommonConst.ERROR_MESSAGE_OUTLET_VILLAGE}
          </Txt>
        </Column>
      )}
      <CancelAndApply onCancel={onCancel} onApply={apply} />
    </>
  );

  return (
    <>
      <View style={styles.title}>
        <Heading size={18}>{CommonConst.FILTER}</Heading>
        <CloseButton
          onPress={() => {
            track(EventConst.CLICK_MARKETVIEW_OUTFILTER_CANCEL_BUTTON);
            onCancel();
          }}
        />
      </View>
      <Panel buttons={buttons}>
        <RadioGroup
          title={CommonConst.OUTLET}
          options={toOptions(options.dropDownActorsData ?? [])}
          value={choice.outletType}
          onChange={outletType => choose({outletType})}
        />
        <RadioGroup
          title={CommonConst.VILLAGE}
          options={toOptions(options.villagesItems ?? [])}
          value={choice.villageKey}
          onChange={villageKey => choose({villageKey})}
        />
        <RadioGroup
          title={CommonConst.RADIUS}
          options={toRadiusOptions(options.radiusDropDownItems)}
          value={radius}
          onChange={metres => {
            setRadius(metres);
            onRadius(metres);
          }}
        />
      </Panel>
    </>
  );
}

const styles = StyleSheet.create({
  title: {minHeight: TARGET, justifyContent: 'center', paddingHorizontal: GUTTER},
});
