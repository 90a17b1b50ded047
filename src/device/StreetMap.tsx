import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import MapView, {Callout, Circle, Marker, PROVIDER_GOOGLE} from 'react-native-maps';

export interface Point {
  latitude: number;
  longitude: number;
}

export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface StreetMapHandle {
  zoom(): Promise<number | undefined>;
  moveCamera(camera: {center: Point; zoom: number}, duration: number): void;
}

export interface StreetMapProps {
  ref: Ref<StreetMapHandle>;
  /** What the map shows first. It moves to each new region within `duration`; in between the user may pan and zoom. */
  region: Region;
  duration: number;
  circle: {center: Point; radius: number; strokeColor: string; fillColor: string};
  /** Called with what is in view whenever the map has stopped moving. */
  onRest: (region: Region) => void;
  /** `MapMarker`s. */
  children: ReactNode;
}

export function StreetMap({ref, region, duration, circle, onRest, children}: StreetMapProps) {
  const map = useRef<MapView>(null);
  // Not an `initialRegion`: Android may apply that before the map has a size, which ends the app.
  const {width} = useWindowDimensions();
  const zoom = Math.log2((360 * width) / 256 / region.longitudeDelta);
  const [initialCamera] = useState({center: region, zoom, pitch: 0, heading: 0});
  // The map ignores a movement that is requested before it is ready.
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (isReady) map.current?.animateToRegion(region, duration);
  }, [isReady, region, duration]);

  useImperativeHandle(ref, () => ({
    zoom: async () => (await map.current?.getCamera().catch(() => undefined))?.zoom,
    moveCamera: (camera, duration) => map.current?.animateCamera(camera, {duration}),
  }));

  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialCamera={initialCamera}
      showsUserLocation
      showsMyLocationButton
      zoomControlEnabled
      userInterfaceStyle="light"
      onMapReady={() => setReady(true)}
      // Across the date line, the library's width is negative.
      onRegionChangeComplete={({longitudeDelta: across, ...shown}) =>
        onRest({...shown, longitudeDelta: across < 0 ? across + 360 : across})
      }
      style={StyleSheet.absoluteFill}
    >
      <Circle {...circle} />
      {children}
    </MapView>
  );
}

export interface MapMarkerProps {
  /** What a screen reader says. */
  name?: string;
  at: Point;
  /** The point of the picture that is put on `at`, in parts of its size. Missing: the middle of its lower edge. */
  anchor?: {x: number; y: number};
  /** Shown above the marker after a press. */
  callout?: ReactNode;
  onPress: () => void;
  /** The marker's picture, which can't change later. Missing: the map's own pin. */
  children?: ReactNode;
}

export function MapMarker({name, at, anchor, callout, onPress, children}: MapMarkerProps) {
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  return (
    <Marker
      ref={marker}
      // The bank may have sent a number as the name, which would crash the app on Android.
      accessibilityLabel={name == null ? undefined : String(name)}
      coordinate={at}
      anchor={anchor}
      tracksViewChanges={false}
      onPress={() => onPress()}
    >
      {!!children && (
        // Android may copy the picture before its layout is ready: without `redraw` it would stay blank.
        <View collapsable={false} onLayout={() => marker.current?.redraw()}>
          {children}
        </View>
      )}
      {!!callout && <Callout tooltip>{callout}</Callout>}
    </Marker>
  );
}
