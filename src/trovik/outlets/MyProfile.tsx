/*
 * Draws the agent's portrait, name, number, role and circle, with supervisor rows where there is a
 * value. The user comes from the shared state, so details from before can be on screen while the
 * request is still under way.
 */
import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Detail} from '@/shared/ui/Detail';
import {Column, Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {useAppState} from '@/trovik/core/state/store';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {fetchUserProfile} from './myProfileRequests';

/** The agent's own profile. Each opening loads it again, and so renews it for all screens. */
export function MyProfile() {
  const user = useAppState('userDetails');
  // Kept locally and empty at first, so the Role row has no value until the request resolves.
  const [role, setRole] = useState('');
  // The promise resolves to the role's text; the other fields reach the screen through
  // userDetails.
  useOnFirstShow(() => fetchUserProfile().then(setRole));

  return (
    <Screen ground="card">
      <Column align="center" gap={4}>
        <Portrait photo={user?.encProfileImage} size={112} />
        <Heading size={20} align="center">
          {user?.userName}
        </Heading>
        <Txt tone="muted">Number: {user?.mobileNo}</Txt>
      </Column>
      <Divider />
      <Detail inline label="Role" value={role} />
      <Detail inline label="CircleName" value={user?.circleName} />
      {!!user?.supervisorNo && <Detail inline label="Supervisor Number" value={user.supervisorNo} />}
      {!!user?.supervisorName && <Detail inline label="Supervisor Name" value={user.supervisorName} />}
    </Screen>
  );
}
