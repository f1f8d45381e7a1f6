/** Placeholder for members without a photo: a grey head and shoulders, 100 by 100 pixels. */
export const URL_PHOTO_DEFAULT =
  'data:image/jpg;base64,' +
  'iVBORw0KGgoAAAANSUhEUgAAAGQAAABkBAMAAACCzIhnAAAAGFBMVEXi6O7X3uXM1d3By9S3wcyst8OhrruWpLL0kNkOAAABRElEQVR42u2WOQ' +
  '/CMAxGacuxVkLA2gV1LQNiZYKVY2AFCZWV238fCXG0JXE+e0Ag5e1PjmvnS2s1j8fj+TLtCdF2IDH6dGeBGx16MEeNiF5koDJ9K2fMqFOBMaSM' +
  'isoJMQIqEQNKo6zMACUtK0dAWZWVi7gVpJmoqmSyqWCTaVaVtVNpVZX9/yqK9hUfWTFKxcIo1lKz/IorprjIirjQhJIi+jQBq4hxzWOheZI8Us' +
  'JhTpQvE1gIhs/pL2OwROEqX6BC4a64/FfACapxEUsuC3hluvTBRtII1E5KBtgoC8lIIi3ClrEU4cp0bcoGDX0g/iOyYsuznl05SM9lPVlIDAn2' +
  'fLuf8pRTjtJWLM0ExBIjvxXun4wmr6yl3Zv7n/KKKQJ2vHI1KORAuC7mlYlcSiYdi2kwDZcyk07SNEuF0nIp+59XbiEwo/BVzhprAAAAAElFTk' +
  'SuQmCC';
