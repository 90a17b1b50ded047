import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useSingleRun} from '../../shared/hooks/useSingleRun';
import {scaled} from '../../shared/ui/scaling';
import {Picture, type PictureName} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import type {RoleIcon} from '../core/state/areas/home';
import {dispatch} from '../core/state/store';
import {dashboardImages} from '../texts/roleImages';
import {tileActions} from './tileActions';
import type {Home} from './useDashboard';

const images: Record<string, {iconLink: PictureName; iconHoverLink: PictureName} | undefined> =
  dashboardImages;

/** The user's features, four in a row. */
export const Features = ({featureRoleIcons, home}: {featureRoleIcons: RoleIcon[]; home: Home}) => (
  <View style={styles.grid}>
    {featureRoleIcons.map((icon, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bank may list a feature twice
      <Tile key={position} icon={icon} home={home} />
    ))}
  </View>
);

/** The popups of the retailer onboarding can be read aloud; those of everything else not. */
const setCategory = (iconId: string) => dispatch.getCategory(iconId === 'RET_OBA' ? 'RET' : 'PRM');

function Tile({icon: {iconId, title}, home}: {icon: RoleIcon; home: Home}) {
  const action = tileActions[iconId];
  const pictures = images[iconId];
  const run = useSingleRun(async () => action?.(home));

  return (
    <Pressable
      accessibilityRole="button"
      onPressIn={() => setCategory(iconId)}
      onPress={() => {
        // A screen reader presses without touching.
        setCategory(iconId);
        void run();
      }}
      style={({pressed}) => [styles.tile, pressed && styles.touched]}
    >
      {({pressed}) => {
        const highlighted = pressed && !!action;
        return (
          <>
            <View style={styles.picture}>
              {pictures && (
                <Picture name={pictures[highlighted ? 'iconHoverLink' : 'iconLink']} size={scaled(44)} />
              )}
            </View>
            <Text style={[styles.title, highlighted && styles.highlighted]}>{title}</Text>
          </>
        );
      }}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  tile: {width: '25%', alignItems: 'center', paddingHorizontal: 2, paddingVertical: 8},
  touched: {opacity: 0.6},
  picture: {height: scaled(44), marginBottom: 6},
  title: {
    alignSelf: 'stretch',
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: scaled(10),
    lineHeight: scaled(14),
    textAlign: 'center',
    color: COLORS.black,
  },
  highlighted: {color: COLORS.red},
});
