import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {StyleSheet, View} from 'react-native';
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
  /** The map opens on it, and moves to each new one within `duration`. In between the user may pan and zoom. */
  region: Region;
  duration: number;
  circle: {center: Point; radius: number; strokeColor: string; fillColor: string};
  /** What is in view, whenever the map has come to rest. */
  onRest: (region: Region) => void;
  /** `MapMarker`s. */
  children: ReactNode;
}

export function StreetMap({ref, region, duration, circle, onRest, children}: StreetMapProps) {
  const map = useRef<MapView>(null);
  const [initialRegion] = useState(region);
  // A map that isn't ready forgets where it was told to go.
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
      initialRegion={initialRegion}
      showsUserLocation
      showsMyLocationButton
      zoomControlEnabled
      userInterfaceStyle="light"
      onMapReady={() => setReady(true)}
      onRegionChangeComplete={shown => onRest(shown)}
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
  /** The point of the picture that stands on the place, in parts of its width and height; else its foot. */
  anchor?: {x: number; y: number};
  /** Shown above the marker once it is pressed. */
  callout?: ReactNode;
  onPress: () => void;
  /** The picture, which is taken once; without one the map's own pin stands there. */
  children?: ReactNode;
}

export function MapMarker({name, at, anchor, callout, onPress, children}: MapMarkerProps) {
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  return (
    <Marker
      ref={marker}
      // A reply may have a number for it, at which Android would end the app.
      accessibilityLabel={name == null ? undefined : String(name)}
      coordinate={at}
      anchor={anchor}
      tracksViewChanges={false}
      onPress={() => onPress()}
    >
      {!!children && (
        // Android may take the picture before it is laid out, and it would stay blank.
        <View collapsable={false} onLayout={() => marker.current?.redraw()}>
          {children}
        </View>
      )}
      {!!callout && <Callout tooltip>{callout}</Callout>}
    </Marker>
  );
}
