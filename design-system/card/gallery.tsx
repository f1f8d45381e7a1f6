/*
 * Examples of the card and its parts: a complete card, a pressable one, a centred row and an empty
 * card. The last shows that the minimum height keeps a card visible without content.
 */
import { Button } from '../button';
import { Example, Section } from '../gallery/Section';
import { Icon, SolidIcons } from '../icons';
import { Text } from '../text';
import { Card, CardActions, CardContent, CardHeader } from '.';

/**
 * The empty onPress is there on purpose, because its presence alone gives the card the button
 * role. In the centred row, the space after "Plan" separates the two texts, since centring leaves
 * no gap between them. The tag and the icon are given white explicitly, as CardHeader colours only
 * a title passed as a string.
 */
export function CardGallery() {
  return (
    <Section title="Card">
      <Example name="header with tag and action, content, actions" wide>
        <Card>
          <CardHeader
            title="Autorización de servicios"
            tag={<Text style={{ color: '#fff' }}>Nueva</Text>}
            action={<Icon name={SolidIcons.Calendar} width={24} height={24} fill="#fff" />}
          />
          <CardContent>
            <Text>Consulta por medicina general</Text>
          </CardContent>
          <CardActions>
            <Button text="Ver detalle" />
          </CardActions>
        </Card>
      </Example>
      <Example name="pressable, content in a row" wide>
        <Card onPress={() => {}}>
          <CardContent row>
            <Text>Plan</Text>
            <Text bold>Familiar</Text>
          </CardContent>
        </Card>
      </Example>
      <Example name="content in a row, centred" wide>
        <Card>
          <CardContent row center>
            <Text>Plan </Text>
            <Text bold>Familiar</Text>
          </CardContent>
        </Card>
      </Example>
      <Example name="empty" wide>
        <Card />
      </Example>
    </Section>
  );
}
