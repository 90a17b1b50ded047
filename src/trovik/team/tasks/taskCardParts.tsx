// The parts of both layouts of a task's card. Each is rendered only if the task has it.

import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {asText} from '@/shared/asSent';
import {Badge} from '@/shared/ui/Badge';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Span, Txt, type TxtProps} from '@/shared/ui/Txt';
import {RADIUS, TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {openMapApp} from '@/trovik/core/phone/positions';
import type {TaskField, TaskItem, TaskStatusChip} from './taskRequests';
import {isGiven} from './visibleTasks';

/** More than two chips get a row of their own. */
export const fitBeside = (chips?: TaskStatusChip[] | null) => (chips?.length ?? 0) <= 2;

/**
 * Takes the whole field, so `textOf({})` covers a heading that is missing.
 */
export const textOf = ({value}: TaskField) => asText(value);

/**
 * Being `TxtProps` as well, it lets a card set the size, the number of lines or `fill` for one
 * line of text.
 */
interface LabelledProps extends TxtProps {
  field: TaskField;
  /** Between the label and the value. */
  separator: string;
  /** The colour of a value that has none of its own. */
  defaultColor?: string;
}

/**
 * The separator belongs to the label: 'Priority' and 'Low' with ": " give "Priority: Low", but
 * without a label just "Low". `text` is spread last, so a caller's size or tone replaces the
 * defaults.
 */
export const Labelled = ({field, separator, defaultColor = COLORS.black, ...text}: LabelledProps) => (
  <Txt size={12} tone="muted" {...text}>
    {field.label ? field.label + separator : ''}
    <Span weight="bold" color={field.color || defaultColor}>
      {textOf(field)}
    </Span>
  </Txt>
);

/**
 * `!!` turns an empty text into false, which draws nothing; React Native doesn't allow a bare
 * string outside a text element.
 */
export const Description = ({text}: {text?: string}) =>
  !!text && (
    <Txt size={12} tone="muted" numberOfLines={3}>
      {text}
    </Txt>
  );

export function SubHeadings({fields}: {fields?: TaskField[]}) {
  // Filtered before the positions are counted, so a stroke stands only between two shown fields.
  // If the second of three has no value, the others get positions 0 and 1, with one stroke.
  const given = fields?.filter(({value}) => isGiven(value)) ?? [];
  return (
    given.length > 0 && (
      <View style={styles.subHeadings}>
        {given.map((field, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the fields have no id
          <Fragment key={position}>
            {position > 0 && <View style={styles.stroke} />}
            <Labelled field={field} separator=" " defaultColor={COLORS.color_696B6F} numberOfLines={1} />
          </Fragment>
        ))}
      </View>
    )
  );
}

/**
 * Accepts null and undefined, so cards needn't check first. A chip without a value is skipped
 * here, though `fitBeside` still counts it. Chips without colours are black on white.
 */
export const StatusChips = ({chips}: {chips?: TaskStatusChip[] | null}) =>
  !!chips?.length && (
    <Row wrap gap={4} style={styles.chips}>
      {chips.map(
        ({value, color, backgroundColor}) =>
          !!value && (
            <Badge
              key={value}
              text={value}
              style={[
                styles.chip,
                {color: color || COLORS.black, backgroundColor: backgroundColor || COLORS.white},
              ]}
            />
          ),
      )}
    </Row>
  );

/**
 * Both halves are kept even if one is empty, so the stroke stays in the middle and the link on the
 * right. The link needs both coordinates. It is read out with the task's heading, as in "View on
 * map: A1", to tell the links of several cards apart; without a label it starts with "Map".
 */
export function PlaceFooter({task}: {task: TaskItem}) {
  const place = task.taskFooters?.mapDescription;
  if (!place) return null;
  const {locationDescription, locationConfig} = place;
  // The coordinates may come as strings, so they are converted when the map is opened.
  const {lat, lon, label} = locationConfig ?? {};
  // `||` also replaces an empty colour. The link and its icon share the result.
  const color = locationConfig?.color || COLORS.color_075EE8;
  return (
    <Row style={styles.place}>
      <View style={styles.half}>
        {locationDescription && isGiven(locationDescription.value) && (
          <Labelled field={locationDescription} separator=" " />
        )}
      </View>
      <View style={styles.stroke} />
      <View style={styles.half}>
        {isGiven(lat) && isGiven(lon) && (
          <Link
            title={label ?? ''}
            accessibilityLabel={[label || 'Map', task.taskHeaders?.taskHeading?.value]
              .filter(Boolean)
              .join(': ')}
            size={12}
            color={color}
            align="center"
            icon={<Picture name="mapView" size={16} color={color} />}
            onPress={() => openMapApp(Number(lat), Number(lon))}
          />
        )}
      </View>
    </Row>
  );
}

/**
 * In `place`, the margin of -12 stretches the strip past the parent's content at the sides and the
 * bottom, and the horizontal padding of 12 moves its own content back in line. `marginTop`
 * overrides the negative margin, so the strip doesn't cover what stands above it.
 */
const styles = StyleSheet.create({
  subHeadings: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  stroke: {width: 1, height: 14, backgroundColor: COLORS.color_D3D3D3},
  chips: {flexShrink: 1},
  chip: {borderRadius: 16},
  place: {
    minHeight: TARGET,
    margin: -12,
    marginTop: 4,
    paddingHorizontal: 12,
    borderBottomLeftRadius: RADIUS.card,
    borderBottomRightRadius: RADIUS.card,
    backgroundColor: COLORS.color_F4F5FF,
  },
  half: {flex: 1},
});
