import {Pressable, StyleSheet, View} from 'react-native';
import {asText} from '@/shared/asSent';
import {track} from '@/shared/track';
import {useSpokenTitle} from '@/shared/ui/ScreenTitle';
import {Txt} from '@/shared/ui/Txt';
import {GREATEST_WIDTH, RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {showDirections, toPosition} from '../locations';
import type {MarketViewVillage} from '../records';
import {VillageCard} from './VillageCard';

interface Props {
  individualVillageData: MarketViewVillage;
  nearestVillage: boolean;
  /** Called by a press anywhere beside the card. */
  onHide: () => void;
}

export function DetailsCardOnMap({individualVillageData: village, nearestVillage, onHide}: Props) {
  // The card is no window, so a screen reader wouldn't notice that it has opened.
  const title = useSpokenTitle(asText(village.locationInfo?.lgdVillageName));

  function openDirections() {
    if (!toPosition(village.location)) return;
    track(EventConst.C_MV_VILLAGE_MAP_GOOGLE_MAP_BUTTON);
    showDirections(village.location);
  }

  return (
    <View style={styles.layer}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onHide}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.place}>
        {nearestVillage && (
          <Txt size={12} weight="semiBold" tone="inverse" style={styles.tag}>
            {CommonConst.NEAREST_VILLAGE_TEXT}
          </Txt>
        )}
        <VillageCard
          ref={title}
          village={village}
          isCovered={village.villageCoverage?.coveredFlag}
          onDirections={openDirections}
          style={nearestVillage && styles.nearest}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end'},
  // Keeps the card above the buttons at the bottom of the map.
  place: {width: '90%', maxWidth: GREATEST_WIDTH, marginBottom: 76},
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderTopLeftRadius: RADIUS.control,
    borderTopRightRadius: RADIUS.control,
    backgroundColor: COLORS.green,
  },
  nearest: {
    borderWidth: 1,
    borderTopLeftRadius: 0,
    borderColor: COLORS.green,
    backgroundColor: COLORS.color_E6FDF0,
  },
});
