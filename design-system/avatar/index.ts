export { Avatar, type AvatarProps, SizesAvatar } from './Avatar';
