import CircleUser from 'lucide-react-native/icons/circle-user';
import MapPin from 'lucide-react-native/icons/map-pin';
import Star from 'lucide-react-native/icons/star';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useTitle} from '@/shared/hooks/useTitle';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {SkinContext} from '@/shared/ui/skin';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {RouteConst} from '../constants/RouteConst';
import {cardSkin} from '../look/skins';
import {Color} from '../look/theme';
import {Mpin} from '../passcode/Mpin';
import {FoldingCard} from '../widgets/FoldingCard';
import {accountContent, addressContent, type Content, nomineeContent} from './profileSections';
import {useProfile} from './useProfile';

const sections = [
  {title: Cont.account_details, Icon: CircleUser, contentOf: accountContent},
  {title: Cont.address_details, Icon: MapPin, contentOf: addressContent},
  {title: Cont.nomination_details, Icon: Star, contentOf: nomineeContent},
];

export function ProfileScreen() {
  const {profile, isAccepted, getBusinessProfile} = useProfile();
  const [opened, setOpened] = useState<string>();
  useTitle(isAccepted ? RouteConst.Profile_Screen : RouteConst.VerifyPasscode);

  if (!profile) return <Mpin handleClick={getBusinessProfile} />;
  return (
    <SkinContext value={cardSkin}>
      <Screen>
        {sections.map(({title, Icon, contentOf}) => (
          <FoldingCard
            key={title}
            isOpen={title === opened}
            onToggle={() => setOpened(title === opened ? undefined : title)}
            head={
              <>
                <Icon color={Color.VANTOR_RED} />
                <Txt fill size={16} weight="semiBold">
                  {title}
                </Txt>
              </>
            }
          >
            <DetailsContainer content={contentOf(profile)} />
          </FoldingCard>
        ))}
      </Screen>
    </SkinContext>
  );
}

const withCapitals = (label: string) => label.replace(/\b[a-z]/g, initial => initial.toUpperCase());

const DetailsContainer = ({content}: {content: Content}) =>
  content.map(([label, value]) => (
    <Column key={label} gap={0} style={styles.detail}>
      <Txt size={12} tone="muted">{`${withCapitals(label)} :`}</Txt>
      <Txt weight="bold">{`${value ?? ''}`}</Txt>
    </Column>
  ));

const styles = StyleSheet.create({detail: {paddingVertical: 2}});
