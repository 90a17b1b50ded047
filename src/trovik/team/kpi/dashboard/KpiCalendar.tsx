/*
 * Puts a person's name, a call button and the time of the last update above the calendar.
 * `useKpiCalendar` supplies the shown month, its values and the time, and takes the arrows' steps
 * through `handleDateChange`, so the calendar itself stays free of requests.
 */
import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {EventConst} from '@/trovik/texts/EventConst';
import {callPerson} from '../callPerson';
import {KpiLastUpdateTime} from '../lastUpdate';
import {PersonName} from '../PersonName';
import {Pill} from '../Pill';
import {CustomCalendar} from './CustomCalendar';
import {type CalendarSubject, useKpiCalendar} from './useKpiCalendar';

/** One KPI by day or by month. */
export function KpiCalendar(subject: CalendarSubject) {
  // Without a person the name and the call button are left out. The hook gets the whole subject,
  // since its values depend on the person as well as the choices.
  const {person, chosen} = subject;
  const {shown, handleDateChange, values, lastUpdate} = useKpiCalendar(subject);
  return (
    <Screen ground="white" contentStyle={styles.content}>
      <Row style={styles.head}>
        <Column fill gap={0}>
          {person && <PersonName person={person} />}
          <KpiLastUpdateTime time={lastUpdate} />
        </Column>
        {person && (
          <Pill
            picture="call"
            text="Call"
            label={`Call ${person.userName}`}
            onPress={() => callPerson(person, EventConst.TVK_C_KPI_CALL_CALENDAR_BUTTON)}
          />
        )}
      </Row>
      <CustomCalendar
        selectedCalendarView={chosen.view}
        shown={shown}
        data={values}
        onDateChange={handleDateChange}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {gap: 0, paddingTop: 8},
  // Keeps its height without the time, so that the arrows below don't move while a month loads.
  head: {minHeight: 18},
});
