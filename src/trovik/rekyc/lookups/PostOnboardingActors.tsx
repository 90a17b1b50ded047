import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {showToast} from '@/device/toast';
import {Column, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {Color} from '@/trovik/onboarding/common/widgets/theme';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

const actors = [
  {title: text.RETAILER, route: 'retonbrddetail'},
  {title: text.DISTRIBUTOR, route: 'postOnboardingLogin'},
  {title: text.SHOP_ADDRESS_UPDATE, route: 'postShopUpdateLogin'},
  {title: text.REKYC_SUMMARY, route: 'postRekycLogin'},
] as const;

/** Asks what kind of application is to be looked up. */
export function PostOnboardingActors() {
  const [chosen, choose] = useState<(typeof actors)[number]>();
  const proceed = () => (chosen ? openRoute(chosen.route) : showToast(text.PLEASE_SELECT_ACTOR_TYPE));
  return (
    <CardContainer footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <Column fill gap={24} align="center" justify="center" accessibilityRole="radiogroup">
        {actors.map(actor => (
          <Actor
            key={actor.route}
            title={actor.title}
            isChosen={actor === chosen}
            onPress={() => choose(actor)}
          />
        ))}
      </Column>
    </CardContainer>
  );
}

const Actor = ({title, isChosen, onPress}: {title: string; isChosen: boolean; onPress: () => void}) => (
  <Row>
    <Touch
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.option, isChosen && styles.chosen]}
    >
      <Txt size={16} weight="bold" align="center" color={isChosen ? COLORS.white : Color.COLOR_01A3FF}>
        {title}
      </Txt>
    </Touch>
    {isChosen && <Picture name="tick" style={styles.mark} />}
  </Row>
);

const WIDTH = 180;

const styles = StyleSheet.create({
  option: {
    width: WIDTH,
    padding: 8,
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: Color.COLOR_01A3FF,
  },
  chosen: {backgroundColor: Color.COLOR_01A3FF},
  // Puts the tick beside the option, which stays in the middle.
  mark: {position: 'absolute', left: WIDTH + 12},
});
