import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {CloseButton} from '@/shared/ui/CloseButton';
import {Panel} from '@/shared/ui/Panel';
import {Heading, Txt} from '@/shared/ui/Txt';
import {GUTTER, TARGET} from '@/shared/ui/tokens';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {CancelAndApply} from '../filters/CancelAndApply';
import {RadioGroup, toOptions, toRadiusOptions} from '../filters/RadioGroup';
import type {Offer, Subject} from './mapState';

interface Props {
  offer: Offer;
  defaults: Subject & {radius?: number};
  /** A radius holds at once, however the popup is left. */
  onRadius: (radius: number) => void;
  onApply: (subject: Subject) => void;
  onCancel: () => void;
}

const isNothing = ({outletType, villageKey}: Subject) =>
  outletType === CommonConst.NONE && villageKey === CommonConst.NONE;

/** Asks what the map is to show. It stands in the global sheet and keeps its own choices, so it is stored only once. */
export function FirstPopup({offer, defaults, onRadius, onApply, onCancel}: Props) {
  const [subject, setSubject] = useState<Subject>(defaults);
  const [radius, setRadius] = useState(defaults.radius);
  const [hasError, setError] = useState(false);

  function choose(changes: Subject) {
    setSubject({...subject, ...changes});
    setError(isNothing({...subject, ...changes}));
  }

  function apply() {
    track(EventConst.CLICK_MARKETVIEW_OUTFILTER_APPLY_BUTTON);
    if (isNothing(subject)) setError(true);
    else onApply(subject);
  }

  const buttons = (
    <>
      {hasError && (
        <Txt tone="error" size={12} accessibilityLiveRegion="polite">
          {CommonConst.ERROR_MESSAGE_OUTLET_VILLAGE}
        </Txt>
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
          options={toOptions(offer.dropDownActorsData ?? [])}
          value={subject.outletType}
          onChange={outletType => choose({outletType})}
        />
        <RadioGroup
          title={CommonConst.VILLAGE}
          options={toOptions(offer.villagesItems ?? [])}
          value={subject.villageKey}
          onChange={villageKey => choose({villageKey})}
        />
        <RadioGroup
          title={CommonConst.RADIUS}
          options={toRadiusOptions(offer.radiusDropDownItems)}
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
