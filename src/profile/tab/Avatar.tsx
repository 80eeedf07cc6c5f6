import { Image, View, type ViewProps } from 'react-native';
import { COLUMNS, defaultFace, ROWS } from './defaultFace';

export const SIZES = { regular: 55, small: 40, large: 70, xLarge: 100 } as const;

const small: number = require('@/assets/avatars/default_avatar_sm.png');
const regular: number = require('@/assets/avatars/default_avatar_rg.png');
const large: number = require('@/assets/avatars/default_avatar_lg.png');
/** `regular` is the largest of the three images. */
const sheets = { small, regular, large, xLarge: regular };

interface AvatarProps extends Pick<ViewProps, 'testID' | 'accessibilityLabel'> {
  size?: keyof typeof SIZES;
}

const circle = (side: number) =>
  ({ width: side, height: side, borderRadius: side / 2, overflow: 'hidden' }) as const;

/** Without a URL its place stays empty. */
function Photo({ uri, size = 'regular', ...rest }: AvatarProps & { uri?: string }) {
  return (
    <Image
      {...rest}
      accessibilityIgnoresInvertColors
      source={uri ? { uri } : undefined}
      // Otherwise Android would keep the photo in memory at the full resolution of the coach's camera.
      resizeMethod="resize"
      style={circle(SIZES[size])}
    />
  );
}

/** One of the drawn faces, for people without a photo. */
function DefaultAvatar({
  avatarKey = 'seed',
  size = 'regular',
  ...rest
}: AvatarProps & { avatarKey?: string }) {
  const side = SIZES[size];
  const { column, row, degrees } = defaultFace(avatarKey);
  return (
    <View {...rest} style={[circle(side), { transform: [{ rotate: `${degrees}deg` }] }]}>
      <Image
        accessibilityIgnoresInvertColors
        source={sheets[size]}
        style={{
          width: COLUMNS * side,
          height: ROWS * side,
          left: -column * side,
          top: -row * side,
        }}
      />
    </View>
  );
}

interface Person {
  isCoach?: boolean | null;
  avatarUrl?: string | null;
  emailAddress?: string;
}

/** Only coaches are shown with their photo. */
function CoachOrDefault({ user, ...rest }: AvatarProps & { user: Person }) {
  return user.isCoach && user.avatarUrl ? (
    <Photo uri={user.avatarUrl} {...rest} />
  ) : (
    <DefaultAvatar avatarKey={user.emailAddress} {...rest} />
  );
}

export const Avatar = Object.assign(Photo, { DefaultAvatar, CoachOrDefault });
