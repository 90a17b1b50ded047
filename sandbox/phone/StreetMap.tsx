// An empty area in place of the map. It can be dragged and zoomed, and each marker is a button with the marker's name.
import {createContext, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {type GestureResponderEvent, Pressable, StyleSheet, Text, View} from 'react-native';
import type {MapMarkerProps, Point, Region, StreetMapProps} from '@/device/StreetMap';

/**
 * The zoom may be a fraction; each whole step halves the degrees that a point covers.
 */
interface Camera {
  center: Point;
  zoom: number;
}

/**
 * Roughly the length of a degree of latitude, which is why the circle's radius is divided by the
 * latitude scale.
 */
const METRES_A_DEGREE = 111_000;

/** How many degrees of longitude and of latitude one point of the screen covers. */
function scaleOf({center, zoom}: Camera) {
  // At zoom 0 the world is 256 points wide, so a point covers 1.40625 degrees, and at zoom 1 half
  // of that.
  const across = 360 / 256 / 2 ** zoom;
  // Degrees of longitude shrink towards the poles. The cosine keeps a metre equally long in both
  // directions: at 60° a point covers half as many degrees of latitude as of longitude.
  return {across, up: across * Math.cos((center.latitude * Math.PI) / 180)};
}

/**
 * These defaults serve a marker drawn outside a map: it sits at the top left, and a press opens no
 * callout.
 */
const MapContext = createContext({
  place: (_at: Point) => ({left: 0, top: 0}),
  pressed: undefined as Point | undefined,
  setPressed: (_at: Point) => {},
});

export function StreetMap({ref, region, circle, onRest, children}: StreetMapProps) {
  // An assumed size until the first layout. Layouts without width are ignored, as a width of 0
  // would break the logarithm below.
  const [{width, height}, setSize] = useState({width: 360, height: 360});
  const [moved, setMoved] = useState<Camera & {from: Region}>();
  const [pressed, setPressed] = useState<Point>();
  const finger = useRef({x: 0, y: 0});

  // The closest zoom that shows the whole region.
  const world = scaleOf({center: region, zoom: 0});
  // A width of 360 covers 506.25 degrees at zoom 0, so a longitudeDelta of about 0.494 gives zoom
  // 10, provided the height doesn't ask for a smaller one.
  const fitting = Math.log2(
    Math.min((width * world.across) / region.longitudeDelta, (height * world.up) / region.latitudeDelta),
  );
  // A drag or zoom counts only for the very region object it began from. A new object, even with
  // equal numbers, drops the move and fits the region again, so the parent must keep the same
  // object between renders.
  const {center, zoom} = moved?.from === region ? moved : {center: region, zoom: fitting};
  const {across, up} = scaleOf({center, zoom});
  const move = (camera: Camera) => setMoved({...camera, from: region});

  // Calls the latest onRest without making it a dependency, so a new callback alone doesn't set
  // off the effect.
  const rest = useEffectEvent(onRest);
  // Runs after the first drawing too, and after each step of a drag, not just at its end.
  useEffect(() => {
    rest({...center, latitudeDelta: height * up, longitudeDelta: width * across});
  }, [center, width, height, up, across]);
  // Without a dependency list the handle is renewed on each render, so zoom and moveCamera work
  // with the current camera.
  useImperativeHandle(ref, () => ({zoom: async () => zoom, moveCamera: move}));

  const place = ({latitude, longitude}: Point) => ({
    left: width / 2 + (longitude - center.longitude) / across,
    top: height / 2 - (latitude - center.latitude) / up,
  });

  function follow({nativeEvent: {pageX: x, pageY: y}}: GestureResponderEvent) {
    // The map follows the finger: dragging 10 points down at 0.001 degrees a point moves the
    // center 0.01 degrees north.
    const latitude = center.latitude + (y - finger.current.y) * up;
    move({center: {latitude, longitude: center.longitude - (x - finger.current.x) * across}, zoom});
    // The next move is measured from here, not from where the drag began; otherwise earlier steps
    // would count again.
    finger.current = {x, y};
  }

  // From metres to degrees to points: 111 metres are 0.001 degrees, or 10 points at 0.0001 degrees
  // a point.
  const radius = circle.radius / METRES_A_DEGREE / up;
  const {left, top} = place(circle.center);
  return (
    <View
      style={styles.sheet}
      onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setSize(layout)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({nativeEvent: {pageX: x, pageY: y}}) => {
        finger.current = {x, y};
      }}
      onResponderMove={follow}
    >
      <View
        style={[
          styles.circle,
          {
            left: left - radius,
            top: top - radius,
            width: 2 * radius,
            height: 2 * radius,
            borderRadius: radius,
          },
          {borderColor: circle.strokeColor, backgroundColor: circle.fillColor},
        ]}
      />
      <MapContext value={{place, pressed, setPressed}}>{children}</MapContext>
      <View style={styles.controls}>
        <Control name="Zoom in" sign="+" onPress={() => move({center, zoom: zoom + 1})} />
        <Control name="Zoom out" sign="−" onPress={() => move({center, zoom: zoom - 1})} />
      </View>
    </View>
  );
}

const Control = ({name, sign, onPress}: {name: string; sign: string; onPress: () => void}) => (
  <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={styles.control}>
    <Text style={styles.sign}>{sign}</Text>
  </Pressable>
);

/**
 * By default the middle of the marker's lower edge marks the place, as with the tip of a pin.
 */
export function MapMarker({name, at, anchor = {x: 0.5, y: 1}, callout, onPress, children}: MapMarkerProps) {
  const {place, pressed, setPressed} = use(MapContext);
  const {left, top} = place(at);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => {
          // The callout shows while this very object is the pressed one, so a press on another
          // marker closes it, and so does a new object for the same place.
          setPressed(at);
          onPress();
        }}
        style={[
          styles.marker,
          {left, top, transform: [{translateX: `${-100 * anchor.x}%`}, {translateY: `${-100 * anchor.y}%`}]},
        ]}
      >
        {children || <View style={styles.pin} />}
      </Pressable>
      {pressed === at && <View style={[styles.callout, {left, top: top - 32}]}>{callout}</View>}
    </>
  );
}

/**
 * The callout takes no pointer events, so a press on it reaches what lies beneath.
 */
const styles = StyleSheet.create({
  sheet: {...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#EEF0E6', userSelect: 'none'},
  circle: {position: 'absolute', borderWidth: 1},
  controls: {position: 'absolute', right: 8, bottom: 8, gap: 1},
  control: {width: 36, height: 36, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff'},
  sign: {fontSize: 20, color: '#333'},
  marker: {position: 'absolute'},
  pin: {width: 20, height: 28, borderRadius: 10, backgroundColor: '#EA4335'},
  callout: {
    position: 'absolute',
    zIndex: 1,
    pointerEvents: 'none',
    transform: [{translateX: '-50%'}, {translateY: '-100%'}],
  },
});
