import { StyleSheet } from 'react-native';
import { Bold, Container, FontSizeM } from '@/components/styled';
import HtmlView from '@/kit/html/HtmlView';
import { htmlTagStyles } from '@/kit/html/htmlTagStyles';
import { dimensions, space } from '@/theme';
import { deliveryTerms } from './deliveryTerms';

/** The terms of each delivery service. */
export default function DeliveryInfoContent() {
  return (
    <Container>
      {deliveryTerms.map(({ title, html }) => (
        <Container key={title} padding={0} style={styles.section}>
          <FontSizeM role="heading">
            <Bold>{title}</Bold>
          </FontSizeM>
          <HtmlView
            html={html}
            tagsStyles={htmlTagStyles.HTMLPDPTagStyles}
            imagesMaxWidth={dimensions.width * 0.45}
          />
        </Container>
      ))}
    </Container>
  );
}

const styles = StyleSheet.create({ section: { gap: space.sm, marginTop: 10 } });
