export { Card, type CardProps } from './Card';
export { CardActions, CardContent } from './CardContent';
export { CardHeader } from './CardHeader';
